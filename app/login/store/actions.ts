import { isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { appleUnlocking } from './appleUnlocking';

// Many of these records carry a password, a PIN or a token: nothing may print their payloads.

export const LOGIN_REQUEST = 'auth/LOGIN_REQUEST';
export const LOGIN_SUCCESS = 'auth/LOGIN_SUCCESS';
export const LOGIN_ERROR = 'auth/LOGIN_ERROR';
/** The consumer does something that changes no screen of the app, such as shopping in a site. */
export const CONSUMER_IS_ACTIVE = 'auth/CONSUMER_IS_ACTIVE';
export const SIGN_OUT_REQUEST = 'auth/SIGN_OUT_REQUEST';
export const SIGN_OUT_SUCCESS = 'auth/SIGN_OUT_SUCCESS';
export const SIGN_OUT_FAILURE = 'auth/SIGN_OUT_FAILURE';
export const CREATE_DEVICE_CREDENTIAL_SUCCESS = 'auth/CREATE_DEVICE_CREDENTIAL_SUCCESS';
export const CREATE_DEVICE_CREDENTIAL_FAILURE = 'auth/CREATE_DEVICE_CREDENTIAL_FAILURE';
export const DEVICE_LOGIN_REQUEST = 'auth/DEVICE_LOGIN_REQUEST';
export const DEVICE_LOGIN_SUCCESS = 'auth/DEVICE_LOGIN_SUCCESS';
export const DEVICE_LOGIN_ERROR = 'auth/DEVICE_LOGIN_ERROR';
/** Nobody knows whether the credential still counts: it ends no session. */
export const DEVICE_LOGIN_UNANSWERED = 'auth/DEVICE_LOGIN_UNANSWERED';
export const NO_STORED_CREDENTIAL = 'auth/NO_STORED_CREDENTIAL';
export const NEW_ACCESS_TOKEN_RECEIVED = 'auth/NEW_ACCESS_TOKEN_RECEIVED';
export const CREDENTIAL_RECEIVED = 'auth/CREDENTIAL_RECEIVED';
export const TOUCH_ID_TOGGLED = 'auth/TOUCH_ID_TOGGLED';
export const TOUCH_ID_SET = 'auth/TOUCH_ID_SET';
export const USER_EMAIL_SET = 'auth/USER_EMAIL_SET';
export const TOUCH_ID_LOGIN = 'auth/TOUCH_ID_LOGIN';
export const TOUCH_ID_LOGIN_SUCCESS = 'auth/TOUCH_ID_LOGIN_SUCCESS';
export const TOUCH_ID_LOGIN_FAILURE = 'auth/TOUCH_ID_LOGIN_FAILURE';
export const TOUCH_ID_LOGIN_CANCEL = 'auth/TOUCH_ID_LOGIN_CANCEL';
export const REFRESH_ACCESS_TOKEN_REQUEST = 'auth/REFRESH_ACCESS_TOKEN_REQUEST';
export const PIN_CODE_SET = 'auth/PIN_CODE_SET';
export const SET_PIN_CODE = 'auth/SET_PIN_CODE';
export const PIN_CODE_TOGGLED = 'auth/PIN_CODE_TOGGLED';
export const PIN_SETUP_COMPLETED = 'auth/PIN_SETUP_COMPLETED';
export const PIN_CODE_LOGIN = 'auth/PIN_CODE_LOGIN';
export const PIN_CODE_LOGIN_SUCCESS = 'auth/PIN_CODE_LOGIN_SUCCESS';
export const PIN_CODE_LOGIN_FAILURE = 'auth/PIN_CODE_LOGIN_FAILURE';
export const RESET_AUTH_ERROR = 'auth/RESET_AUTH_ERROR';
export const DO_POST_EMAIL_LOGIN_FLOW = 'auth/DO_POST_EMAIL_LOGIN_FLOW';

/** Whatever the service answers to a sign-out, nobody is signed in any more. */
export const SIGNED_OUT = [SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE];

/** What the password login, the two-factor check and the device login answer. */
export interface AccessTokenReply {
  accessToken: string;
  expiresInSeconds: number;
}

/** What started a device login; it becomes part of that login's failure metric. */
export type CredentialContext =
  | 'launch'
  | 'create_device_credential'
  | 'touch_id'
  | 'pin_code'
  | 'firebase_token_received'
  | 'refresh_access_token';

export const login = (email: string, password: string) =>
  ({ type: LOGIN_REQUEST, email, password }) as const;
export const signOut = () => ({ type: SIGN_OUT_REQUEST }) as const;
export const deviceLoginRequest = (context: CredentialContext) =>
  ({ type: DEVICE_LOGIN_REQUEST, context }) as const;
export const deviceLoginSuccess = (token: AccessTokenReply) =>
  ({ type: DEVICE_LOGIN_SUCCESS, token }) as const;
export const deviceLoginFailure = (error?: unknown) =>
  ({ type: DEVICE_LOGIN_ERROR, error }) as const;
export const deviceLoginUnanswered = (error: unknown) =>
  ({ type: DEVICE_LOGIN_UNANSWERED, error }) as const;
export const newAccessTokenReceived = (token: AccessTokenReply, email?: string) =>
  ({ type: NEW_ACCESS_TOKEN_RECEIVED, token, email }) as const;
export const credentialReceived = (
  deviceCredential: string,
  token: AccessTokenReply | null,
  context: CredentialContext,
) => ({ type: CREDENTIAL_RECEIVED, deviceCredential, token, context }) as const;
export const refreshAccessToken = () => ({ type: REFRESH_ACCESS_TOKEN_REQUEST }) as const;

export const toggleTouchID = (enabled: boolean) => ({ type: TOUCH_ID_TOGGLED, enabled }) as const;
export const touchIDLogin = () => ({ type: TOUCH_ID_LOGIN }) as const;
export const touchIDFailure = (error?: unknown) =>
  ({ type: TOUCH_ID_LOGIN_FAILURE, error }) as const;

/** Ends the fingerprint login with a text on the launch screen; `touchIDFailure` shows none. */
export const touchIdHardFailure = () =>
  ({
    type: TOUCH_ID_LOGIN_FAILURE,
    errorMessage: t('auth.actions.TOUCH_ID_LOGIN_FAILURE.message', { platform: biometricMethod() }),
  }) as const;
/** The finger was the right one, but the service is silent. */
export const touchIDUnanswered = () => ({ ...touchIdHardFailure(), isUnanswered: true }) as const;
export const touchIdCancelByUser = () =>
  ({
    type: TOUCH_ID_LOGIN_CANCEL,
    errorMessage: t('auth.actions.TOUCH_ID_LOGIN_CANCEL'),
  }) as const;

const biometricMethod = () =>
  isIOS ? appleUnlocking : t('auth.actions.TOUCH_ID_LOGIN_FAILURE.androidFingerprint');

export const togglePinCode = (enabled: boolean) => ({ type: PIN_CODE_TOGGLED, enabled }) as const;
export const setPinCode = (pinCode: string) => ({ type: SET_PIN_CODE, pinCode }) as const;
export const pinSetupCompleted = () => ({ type: PIN_SETUP_COMPLETED }) as const;
export const pinCodeLogin = (pinCode: string) => ({ type: PIN_CODE_LOGIN, pinCode }) as const;
export const pinCodeFailure = () => ({ type: PIN_CODE_LOGIN_FAILURE }) as const;

/** Ends the PIN login with a text on the launch screen; `pinCodeFailure` shows none. */
export const pinCodeHardFailure = () =>
  ({
    type: PIN_CODE_LOGIN_FAILURE,
    errorMessage: t('auth.actions.PIN_CODE_LOGIN_FAILURE'),
  }) as const;
