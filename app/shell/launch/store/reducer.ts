/*
 * Keeps what the launch screen and the sign-in flow need to know: whether something runs, which
 * error to show, how the consumer signed in, which notification waits and whether the tabs are
 * open. Actions of the login, the profile and the launch itself each map to a partial change,
 * which is laid over the old state. An action that is not listed changes nothing.
 */
import type { Action } from 'redux';
import { LOGIN_METHODS } from '../../../base/constants/enumerations';
import * as launch from '../../../base/launch/actions';
import { t } from '../../../i18n/translator';
import * as auth from '../../../login/store/actions';
import { CREATE_PROFILE_SUCCESS } from '../../../profile/store/consumerActions';
import type { NotificationData } from '../../../services/device/store/actions';

export interface LaunchState {
  /** A preload or a fingerprint login runs. */
  isFetching: boolean;
  /** For the launch screen. */
  errorMessage: string | null;
  /** How the consumer last signed in since the app started. */
  loginMethod: (typeof LOGIN_METHODS)[keyof typeof LOGIN_METHODS] | null;
  /** The one that opened the app. */
  launchNotification: NotificationData | null;
  /** E-mail address of the consumer who used the phone last when it came. */
  notificationAddressee: string | null;
  /** The consumer has come to the tabs since the last login. `isAuthenticated` is true long before. */
  areTabsOpen: boolean;
}

/**
 * Adds this part to the global store type, so selectors can read `launch` without importing the
 * reducer.
 */
declare global {
  interface StoreState {
    launch: LaunchState;
  }
}

export const initialState: LaunchState = {
  isFetching: false,
  errorMessage: null,
  loginMethod: null,
  launchNotification: null,
  notificationAddressee: null,
  areTabsOpen: false,
};

/**
 * One loose type for all the actions handled here. The extra fields are optional because only some
 * of them carry any.
 */
type LaunchAction = Action<string> & {
  errorMessage?: string;
  notificationData?: NotificationData;
  addressee?: string | null;
};

export function launchReducer(state = initialState, action: LaunchAction): LaunchState {
  const change = changeFor(action);
  // Returns the very same object when nothing applies, so comparisons by reference see no change.
  return change ? { ...state, ...change } : state;
}

function changeFor(action: LaunchAction): Partial<LaunchState> | undefined {
  switch (action.type) {
    case launch.PRELOAD_REQUEST:
      return { isFetching: true };
    case launch.PRELOAD_SUCCESS:
    // Success and failure both only end the waiting. The text for a failed sign-in is set
    // elsewhere.
    case launch.PRELOAD_FAILURE:
      return { isFetching: false };

    case auth.TOUCH_ID_LOGIN:
      return { isFetching: true, errorMessage: null };
    case auth.LOGIN_SUCCESS:
      // Read again when the preload fails, to lead the consumer back to the same kind of login.
      return { loginMethod: LOGIN_METHODS.email };
    case auth.TOUCH_ID_LOGIN_SUCCESS:
      return { loginMethod: LOGIN_METHODS.touch };
    case auth.PIN_CODE_LOGIN_SUCCESS:
      return { isFetching: false, errorMessage: null, loginMethod: LOGIN_METHODS.pin };
    case auth.TOUCH_ID_LOGIN_FAILURE:
    case auth.TOUCH_ID_LOGIN_CANCEL:
    case auth.PIN_CODE_LOGIN_FAILURE:
      // A failure without a text also clears the older one: "Sorry" becomes null, not undefined.
      return { isFetching: false, errorMessage: action.errorMessage ?? null };
    case auth.NO_STORED_CREDENTIAL:
      return { errorMessage: action.errorMessage ?? null };
    case auth.LOGIN_ERROR:
      return { errorMessage: t('launch.defaultError') };
    case launch.LOAD_SCREENS_FAILED:
      return { errorMessage: t('launch.postAuthFailed') };
    case auth.LOGIN_REQUEST:
    case auth.RESET_AUTH_ERROR:
    case CREATE_PROFILE_SUCCESS:
      return { errorMessage: null };

    case launch.POST_AUTH_FLOW:
    // A new sign-in flow closes the tabs until it has led there again, and so does a failed one.
    case launch.POST_AUTH_FAILED:
      return { areTabsOpen: false };
    case launch.TABS_OPENED:
    // A consumer who leaves the sign-up gets here without TABS_OPENED, so the end of the flow has
    // to set this as well.
    case launch.POST_AUTH_FINISHED:
      return { areTabsOpen: true };

    case launch.LAUNCH_WITH_NOTIFICATION:
      // Both fields are replaced together, so a newer notification never keeps the addressee of an
      // older one.
      return {
        launchNotification: action.notificationData ?? null,
        notificationAddressee: action.addressee ?? null,
      };
    case launch.CLEAR_LAUNCH_NOTIFICATION:
      // The addressee stays, but has no notification to go with it any more.
      return { launchNotification: null };
  }
}
