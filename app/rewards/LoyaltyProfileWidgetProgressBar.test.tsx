/*
 * Drives the widget through a real store: the flag first, then status successes with different
 * points, and last a failure. The order matters, because each step builds on the state left by the
 * one before.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { sentStatus } from '../../tests/sentStatus';
import { startStore } from '../../tests/startStore';
import { setFlags } from '../services/flags/store/actions';
import { LoyaltyProfileWidgetProgressBar } from './LoyaltyProfileWidgetProgressBar';
import { GET_LOYALTY_STATUS_FAILURE, GET_LOYALTY_STATUS_SUCCESS } from './store/actions';

test('the bar follows the points, also back to none, and hides while the status has failed', () => {
  const store = startStore([]);
  const onPress = vi.fn();
  store.dispatch(setFlags({ 'loyalty-program-v2': { enabled: true } }));
  render(
    <Provider store={store}>
      <LoyaltyProfileWidgetProgressBar onPress={onPress} />
    </Provider>,
  );
  expect(screen.queryByRole('button')).toBeNull();

  // Against a target of 300, 150 points make 50%, and 450 would make 150% but are capped at 100%.
  // Zero comes last to show that the bar also shrinks.
  for (const [currentPoints, width] of [
    [150, '50%'],
    [450, '100%'],
    [0, '0%'],
  ] as const) {
    act(
      () =>
        void store.dispatch({
          type: GET_LOYALTY_STATUS_SUCCESS,
          data: sentStatus({}, { currentPoints }),
        }),
    );
    expect(screen.getByTestId('loyaltyProfileWidgetFill').style.width).toBe(width);
  }
  fireEvent.click(screen.getByRole('button', { name: '0 / 300' }));
  // One call with an empty argument list: the press event is not passed on to the caller.
  expect(onPress.mock.calls).toEqual([[]]);

  act(() => void store.dispatch({ type: GET_LOYALTY_STATUS_FAILURE, error: {} }));
  expect(screen.queryByRole('button')).toBeNull();
});
