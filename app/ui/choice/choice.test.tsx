/*
 * Checks who gets a press on the checkbox and the radio button, and that their checked state
 * follows the `selected` prop. Each test draws the component alone with a spy as handler and finds
 * it by role, as a screen reader would.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Pressable } from 'react-native';
import { expect, test, vi } from 'vitest';
import { TLText } from '../text/TLText';
import { TLCheckbox } from './TLCheckbox';
import { TLRadioButton } from './TLRadioButton';

test('a checkbox is pressed by its label, too', () => {
  const onPress = vi.fn();
  const { rerender } = render(
    <TLCheckbox onPress={onPress}>
      <TLText>Keep me posted</TLText>
    </TLCheckbox>,
  );
  // Looked up anew on each call, and by a name that comes from the label's text.
  const box = () => screen.getByRole('checkbox', { name: 'Keep me posted' });
  expect(box().getAttribute('aria-checked')).toBe('false');
  fireEvent.click(screen.getByText('Keep me posted'));
  expect(onPress).toHaveBeenCalledOnce();
  rerender(
    <TLCheckbox selected>
      <TLText>Keep me posted</TLText>
    </TLCheckbox>,
  );
  expect(box().getAttribute('aria-checked')).toBe('true');
});

test('a radio button takes presses unless it is disabled', () => {
  const onPress = vi.fn();
  const { rerender } = render(<TLRadioButton onPress={onPress} />);
  fireEvent.click(screen.getByRole('radio', { checked: false }));
  // The second press falls on the disabled button, so the one call counted below is from the
  // first.
  rerender(<TLRadioButton selected disabled onPress={onPress} />);
  fireEvent.click(screen.getByRole('radio', { checked: true }));
  expect(onPress).toHaveBeenCalledOnce();
});

test('a radio button without a handler leaves the press to its row', () => {
  const onPress = vi.fn();
  render(
    <Pressable testID="row" onPress={onPress}>
      <TLRadioButton selected />
    </Pressable>,
  );
  // Presses the mark inside the row, not the row itself: the click has to pass through to the
  // row's handler.
  fireEvent.click(screen.getByTestId('row').firstElementChild as Element);
  expect(onPress).toHaveBeenCalledOnce();
});
