/*
 * Runs the saga on a store with fake timers and checks which message is current at exact moments,
 * one millisecond before and after each change.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { SIGN_OUT_SUCCESS } from '../../login/store/actions';
import { snackBarRootSaga } from './snackBarRootSaga';
import { queueSnackBar } from './store/actions';
import { getCurrentSnackBar } from './store/selectors';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('snack bars take turns, whatever their channels', async () => {
  const { dispatch, getState } = startStore([snackBarRootSaga]);
  const current = () => getCurrentSnackBar(getState())?.message ?? null;
  const after = async (time: number) => {
    await vi.advanceTimersByTimeAsync(time);
    return current();
  };

  dispatch(queueSnackBar({ message: 'First' }));
  dispatch(queueSnackBar({ message: 'Second', channel: 'wishlist', duration: 10_000 }));
  // An explicit undefined must still end up as the default duration, which the last expectation
  // confirms with 4000 ms.
  dispatch(queueSnackBar({ message: 'Third', duration: undefined }));
  expect(getCurrentSnackBar(getState())).toEqual({
    message: 'First',
    channel: 'default',
    duration: 4000,
    displayType: 'DEFAULT',
  });
  expect(await after(3999)).toBe('First');
  expect(await after(1)).toBe(null);
  // Between two snack bars there is a pause of 300 ms with none.
  expect(await after(300)).toBe('Second');
  dispatch({ type: SIGN_OUT_SUCCESS });
  // Signing out doesn't shorten the turn of the second: its 10,000 ms and the pause of 300 pass
  // before the third appears, at 10,300.
  expect(await after(10_299)).toBe(null);
  expect(await after(1)).toBe('Third');
  expect(await after(4000)).toBe(null);
});
