import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { pressTogether } from '../../../tests/pressTogether';
import { TLButton } from './TLButton';
import { TLNextButton } from './TLNextButton';

const lookOf = (name: string) => {
  const button = screen.getByRole('button', { name }).style;
  const { color, fontSize } = screen.getByText(name).style;
  return {
    background: button.backgroundColor,
    radius: button.borderTopLeftRadius,
    color,
    fontSize,
  };
};
const press = () => {};
const mint = 'rgb(178, 252, 228)';
const grey = 'rgb(191, 197, 202)';
const black = 'rgb(0, 0, 0)';
const white = 'rgb(255, 255, 255)';

test.each([
  [{}, { background: mint, color: black, radius: '24px', fontSize: '16px' }],
  [{ type: 'tertiary' }, { background: mint, color: black }],
  [{ type: 'primary-dark' }, { background: black, color: white }],
  [
    { type: 'primary-dark', disabled: true },
    { background: grey, color: white },
  ],
  [
    { disabled: true, textStyle: { color: 'red' } },
    { background: grey, color: 'rgb(255, 0, 0)' },
  ],
  [{ semiRounded: true }, { radius: '9.6px', fontSize: '16px' }],
  [
    { semiRounded: true, small: true },
    { radius: '16px', fontSize: '14px' },
  ],
  [{ buttonV2: true, textStyle: { fontSize: 30 } }, { fontSize: '16px' }],
])('%j', (properties, look) => {
  render(
    <TLButton onPress={press} {...properties}>
      Pay
    </TLButton>,
  );
  expect(lookOf('Pay')).toMatchObject(look);
});

test('presses count unless the button is disabled', () => {
  const onPress = vi.fn();
  const { rerender } = render(<TLButton onPress={onPress}>Pay {5} now</TLButton>);
  fireEvent.click(screen.getByRole('button', { name: 'Pay 5 now' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  rerender(
    <TLButton onPress={onPress} disabled>
      Pay
    </TLButton>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  rerender(<TLButton>Pay</TLButton>);
  expect(screen.queryByRole('button')).toBeNull();
});

test('two presses that a busy phone hands over together count as one', () => {
  const onPress = vi.fn();
  render(
    <>
      <TLButton onPress={onPress}>Pay</TLButton>
      <TLNextButton onPress={onPress} />
    </>,
  );
  const [pay, next] = screen.getAllByRole('button') as [HTMLElement, HTMLElement];
  pressTogether(pay, pay);
  expect(onPress).toHaveBeenCalledTimes(1);
  pressTogether(next, next);
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the arrow can’t be pressed while the next step loads', () => {
  const { rerender } = render(<TLNextButton onPress={press} />);
  screen.getByRole('button', { name: 'next button' });
  rerender(<TLNextButton onPress={press} isLoading />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.getByRole('progressbar', { name: 'loadingIndicator' });
});
