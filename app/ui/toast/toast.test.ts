import { expect, test } from 'vitest';
import { startStore } from '../../../tests/startStore';
import { DEVICE_LOGIN_SUCCESS, SIGN_OUT_SUCCESS, signOut } from '../../login/store/actions';
import {
  closeToast,
  openToast,
  setBottomTabHeight,
  setToastHeight,
  showToast,
  showToastWithMoreOptions,
} from './store/actions';
import { getRoomForToast, getShowToast, getToast } from './store/selectors';
import { toastRootSaga } from './toastRootSaga';

const signedIn = { type: 'POST_AUTH_FINISHED' };

test('only a signed-in consumer sees toasts', () => {
  const { dispatch, getState } = startStore([toastRootSaga]);
  const isShown = () => getShowToast(getState());

  dispatch(showToast('Too early'));
  expect(isShown()).toBe(false);

  dispatch(signedIn);
  dispatch(showToast('Saved'));
  expect(getToast(getState())).toMatchObject({
    showToast: true,
    toastMessage: 'Saved',
    toastDuration: 3000,
    pressToDismiss: false,
    toastStatus: undefined,
  });

  dispatch(signOut());
  dispatch(showToast('While signing out'));
  expect(isShown()).toBe(false);

  dispatch({ type: SIGN_OUT_SUCCESS });
  dispatch({ type: DEVICE_LOGIN_SUCCESS, token: {} });
  dispatch(showToast('Saved', 8000, true, 'FAILURE'));
  dispatch(setBottomTabHeight(60));
  expect(isShown()).toBe(true);
  dispatch({ type: SIGN_OUT_SUCCESS });
  expect(getToast(getState())).toMatchObject({
    showToast: false,
    toastDuration: 3000,
    toastStatus: 'SUCCESS',
    bottomTabHeight: 0,
  });
});

test('a toast takes the place of the one before, with nothing of it left', () => {
  const { dispatch, getState } = startStore([toastRootSaga]);
  const onTextToDimissPress = () => {};
  const link = { message: 'Overdue', textToDismiss: 'Got it', onTextToDimissPress, duration: 0 };
  dispatch(signedIn);
  dispatch(setBottomTabHeight(60));
  dispatch(showToastWithMoreOptions(link));
  expect(getToast(getState())).toMatchObject({
    toastDuration: 0,
    textToDismiss: 'Got it',
    onTextToDimissPress,
  });

  dispatch(openToast({ message: 'Paid', duration: 5000, toastStatus: 'INFO' }));
  dispatch(closeToast());
  expect(getToast(getState())).toEqual({
    showToast: false,
    turn: 2,
    toastMessage: null,
    toastDuration: 5000,
    pressToDismiss: false,
    toastStatus: 'INFO',
    height: 0,
    bottomTabHeight: 60,
  });
});

test.each([
  ['stays until it is closed', { pressToDismiss: true }, 80],
  ['stays until its link is pressed', { textToDismiss: 'Dismiss' }, 80],
  ['goes by itself', {}, 0],
])('what a toast covers that %s', (_, ways, room) => {
  const { dispatch, getState } = startStore([]);
  dispatch(openToast({ message: 'You have overdue payments', ...ways }));
  dispatch(setToastHeight(80));
  expect(getRoomForToast(getState())).toBe(room);
  dispatch(closeToast());
  expect(getRoomForToast(getState())).toBe(0);
});
