/*
 * Checks which button the alert shows for each kind of `ctaTitle`, and which handler a press
 * reaches. The alert is mounted as a route because `TLModalWrapper` asks for the navigation.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { createNavigator } from '../../shell/navigation/core/createNavigator';
import { TLAlertModal } from './TLAlertModal';

// Each row holds the title passed in, the label expected on the button and the entry its press
// should add to `seen`.
test.each([
  [undefined, 'Close', 'close'],
  [null, 'Close', 'close'],
  ['Try again', 'Try again', 'retry'],
  ['', undefined, undefined],
])('an alert with the button %j', (ctaTitle, label, effect) => {
  const seen: string[] = [];
  const alert = () => (
    <TLAlertModal
      ctaTitle={ctaTitle}
      title="Payment failed"
      onClosePress={() => seen.push('close')}
      onCtaPress={ctaTitle ? () => seen.push('retry') : undefined}
    />
  );
  const { Navigation } = createNavigator({ kind: 'stack', routes: [{ name: 'alert' }] }, { alert });
  render(
    <Provider store={startStore([])}>
      <Navigation />
    </Provider>,
  );
  // The icon's name differs from the default title "Close", so the two buttons can be told apart.
  fireEvent.click(screen.getByRole('button', { name: 'Close button' }));
  expect(seen).toEqual(['close']);
  if (label) fireEvent.click(screen.getByRole('button', { name: label }));
  expect(screen.getAllByRole('button')).toHaveLength(label ? 2 : 1);
  // Without a button there is no second press, so `seen[1]` is undefined, as the last row expects.
  expect(seen[1]).toBe(effect);
});
