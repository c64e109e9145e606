import type { Action } from 'redux';
import {
  DEFAULT_COUNTRY_CODES_BY_REGION,
  HELP_LINE_BY_COUNTRY_CODE,
} from '../../base/constants/regions';
import { POST_AUTH_FAILED, POST_AUTH_FINISHED, TABS_OPENED } from '../../base/launch/actions';
import { type CountryCode, settings } from '../../base/settings';
import { t } from '../../i18n/translator';
import { now, steadyNow } from '../../platform/clock';
import { SET_REGION_DATA } from '../../profile/store/consumerActions';
import { REGISTER_IN_PROGRESS, REGISTER_SUCCESS } from '../../register/store/actions';
import * as auth from './actions';
import * as twoFactor from './twoFactorActions';

export interface AccessToken extends auth.AccessTokenReply {
  expiryDate: Date;
  /** The same on the steady clock, which nobody can put back, but which may stand still while the phone sleeps. */
  steadyExpiry: number;
}

export interface AuthState {
  /** True until the launch flow has decided where to go, and while a login step runs. */
  isFetching: boolean;
  /** A two-factor request is running. */
  isPosting: boolean;
  token: AccessToken | null;
  isAuthenticated: boolean;
  /** E-mail address of the consumer with fingerprint login on this phone. */
  touchIDEnabledFor: string | null;
  pinCodeEnabledFor: string | null;
  userEmail: string | null;
  errorMessage: string | null;
  errorKey: string | null;
  deviceLoginFailed: boolean;
  countryCode: CountryCode | null;
  is2FAEmailAvailable: boolean;
  registrationId?: string;
}

declare global {
  interface StoreState {
    auth: AuthState;
  }
}

export const initialState: AuthState = {
  isFetching: true,
  isPosting: false,
  token: null,
  isAuthenticated: false,
  touchIDEnabledFor: null,
  pinCodeEnabledFor: null,
  userEmail: null,
  errorMessage: null,
  errorKey: null,
  deviceLoginFailed: false,
  countryCode: null,
  is2FAEmailAvailable: true,
};

type AuthAction = Action<string> &
  Partial<AuthState> & {
    token?: auth.AccessTokenReply;
    error?: { json?: { errorCode?: string }; key?: string };
  };

const noError = { errorMessage: null, errorKey: null };

export function authReducer(state = initialState, action: AuthAction): AuthState {
  const change = changeOf(state, action);
  return change ? { ...state, ...change } : state;
}

function changeOf(state: AuthState, action: AuthAction): Partial<AuthState> | undefined {
  switch (action.type) {
    case auth.LOGIN_REQUEST:
      return { ...noError, isFetching: true, deviceLoginFailed: false };
    case auth.RESET_AUTH_ERROR:
      return noError;
    case auth.LOGIN_ERROR:
      return { ...authErrorMessage(action, state.countryCode), isFetching: false };
    case auth.SIGN_OUT_REQUEST:
      return { ...noError, isFetching: true };
    case auth.SIGN_OUT_SUCCESS:
    case auth.NO_STORED_CREDENTIAL:
      return { token: null, isAuthenticated: false, isFetching: false };
    case auth.SIGN_OUT_FAILURE:
    case auth.TOUCH_ID_LOGIN_FAILURE:
    case auth.TOUCH_ID_LOGIN_CANCEL:
    case auth.PIN_CODE_LOGIN_FAILURE:
      return { isFetching: false };
    case REGISTER_SUCCESS:
    case REGISTER_IN_PROGRESS:
      return { registrationId: action.registrationId, isFetching: false };
    case auth.DEVICE_LOGIN_SUCCESS:
    case auth.NEW_ACCESS_TOKEN_RECEIVED:
      return { token: received(action.token), isAuthenticated: true, deviceLoginFailed: false };
    case auth.DEVICE_LOGIN_ERROR:
      return { isFetching: false, deviceLoginFailed: true };
    case TABS_OPENED:
    case POST_AUTH_FINISHED:
      return { isFetching: false, isAuthenticated: true };
    case POST_AUTH_FAILED:
      return { isFetching: false, errorMessage: action.errorMessage };
    case auth.TOUCH_ID_SET:
      return { touchIDEnabledFor: action.touchIDEnabledFor };
    case auth.PIN_CODE_SET:
      return { pinCodeEnabledFor: action.pinCodeEnabledFor };
    case auth.USER_EMAIL_SET:
      return { userEmail: action.userEmail };
    case auth.TOUCH_ID_LOGIN:
      return { isFetching: true };
    case twoFactor.START_2FA_FLOW:
      return { ...noError, isPosting: false, isFetching: false };
    case twoFactor.UPDATE_2FA_EMAIL_AVAILABILITY:
      return { is2FAEmailAvailable: action.is2FAEmailAvailable };
    case twoFactor.REQUEST_2FA_VERIFICATION_CODE:
    case twoFactor.REQUEST_2FA_VERIFICATION_CHECK:
      return { ...noError, isPosting: true };
    case twoFactor.REQUEST_2FA_VERIFICATION_CODE_SUCCESS:
    case twoFactor.REQUEST_2FA_VERIFICATION_CHECK_SUCCESS:
      return { isPosting: false };
    case twoFactor.REQUEST_2FA_VERIFICATION_CODE_FAILURE:
    case twoFactor.REQUEST_2FA_VERIFICATION_CHECK_FAILURE:
      return { ...authErrorMessage(action), isPosting: false };
    case SET_REGION_DATA:
      return { countryCode: action.countryCode };
  }
}

function received(token: auth.AccessTokenReply | undefined): AccessToken | null {
  if (!token) return null;
  const lifetime = token.expiresInSeconds * 1000;
  return {
    ...token,
    expiryDate: new Date(now() + lifetime),
    steadyExpiry: steadyNow() + lifetime,
  };
}

export function authErrorMessage(
  { type, error }: Pick<AuthAction, 'type' | 'error'>,
  countryCode?: CountryCode | null,
) {
  const errorKey = error?.json?.errorCode ?? error?.key ?? 'defaultError';
  const country = countryCode ?? DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion];
  const errorMessage = t(`auth.reducer.${type}.${errorKey}`, {
    helpLine: HELP_LINE_BY_COUNTRY_CODE[country],
    defaults: [{ scope: 'auth.reducer.defaultError' }],
  });
  return { errorKey, errorMessage };
}
