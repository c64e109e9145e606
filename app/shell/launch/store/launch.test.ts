/*
 * Runs the launch reducer through a table of actions and checks the whole state after each one. A
 * last test covers the selector that joins the launch state with that of the login.
 */
import { expect, test } from 'vitest';
import * as launch from '../../../base/launch/actions';
import { getIsFetching } from '../../../base/launch/selectors';
import * as auth from '../../../login/store/actions';
import { CREATE_PROFILE_SUCCESS } from '../../../profile/store/consumerActions';
import { initialState, type LaunchState, launchReducer } from './reducer';

/**
 * Starts with both fields set, so a row shows what an action clears and also what it leaves alone:
 * after LOGIN_SUCCESS the state is still fetching and still has its message.
 */
const busy: LaunchState = { ...initialState, isFetching: true, errorMessage: 'Sorry' };
const onTabs: LaunchState = { ...initialState, areTabsOpen: true };
const notification = { type: 'ORDER_APPROVED' };

// Each row holds the action type, the state before, the fields expected to change and, where
// needed, the further fields of the action. An empty change, as for POST_AUTH_NEXT, means that the
// action is ignored.
test.each<[string, LaunchState, Partial<LaunchState>, object?]>([
  [launch.PRELOAD_REQUEST, initialState, { isFetching: true }],
  [launch.PRELOAD_FAILURE, busy, { isFetching: false }],
  [auth.LOGIN_REQUEST, busy, { errorMessage: null }],
  [auth.LOGIN_SUCCESS, busy, { loginMethod: 'EMAIL' }],
  [auth.LOGIN_ERROR, initialState, { errorMessage: "Sorry, we couldn't log you in." }],
  [auth.TOUCH_ID_LOGIN, initialState, { isFetching: true }],
  [auth.TOUCH_ID_LOGIN_SUCCESS, busy, { loginMethod: 'TOUCH' }],
  [
    auth.PIN_CODE_LOGIN_SUCCESS,
    busy,
    { isFetching: false, errorMessage: null, loginMethod: 'PIN' },
  ],
  [auth.PIN_CODE_LOGIN_FAILURE, busy, { isFetching: false, errorMessage: null }],
  [
    auth.TOUCH_ID_LOGIN_CANCEL,
    busy,
    { isFetching: false, errorMessage: 'No' },
    { errorMessage: 'No' },
  ],
  [CREATE_PROFILE_SUCCESS, busy, { errorMessage: null }],
  [launch.POST_AUTH_FLOW, onTabs, { areTabsOpen: false }],
  [launch.POST_AUTH_NEXT, initialState, {}],
  [launch.TABS_OPENED, initialState, { areTabsOpen: true }],
  [launch.POST_AUTH_FAILED, onTabs, { areTabsOpen: false }],
  [
    launch.LAUNCH_WITH_NOTIFICATION,
    { ...initialState, launchNotification: { type: 'older' } },
    { launchNotification: notification },
    { notificationData: notification },
  ],
  [
    launch.CLEAR_LAUNCH_NOTIFICATION,
    { ...initialState, launchNotification: notification },
    { launchNotification: null },
  ],
])('%s', (type, before, change, fields) => {
  // Comparing with the full state also catches a change to a field that the row does not name.
  expect(launchReducer(before, { type, ...fields })).toEqual({ ...before, ...change });
});

test('the launch screen is busy also while a login step runs', () => {
  // The launch part is idle in both cases, so only the login's flag can make the difference. The
  // cast allows a state with just these two parts.
  const state = (isFetching: boolean) =>
    ({ launch: initialState, auth: { isFetching } }) as StoreState;
  expect([true, false].map((isFetching) => getIsFetching(state(isFetching)))).toEqual([
    true,
    false,
  ]);
});
