import { isSameEmail } from '../isSameEmail';

// The consumer's slice is read directly: its own selectors read this one.

export const getAuth = ({ auth }: StoreState) => auth;
export const getAuthToken = ({ auth }: StoreState) => auth.token;
export const getAccessToken = ({ auth }: StoreState) => auth.token?.accessToken ?? null;
export const getIsFetchingAuth = ({ auth }: StoreState) => auth.isFetching;
export const getIsAuthenticated = ({ auth }: StoreState) => auth.isAuthenticated;
export const getDeviceLoginFailed = ({ auth }: StoreState) => auth.deviceLoginFailed;
export const getTouchIDEnabledFor = ({ auth }: StoreState) => auth.touchIDEnabledFor;
export const getIsTouchIDEnabled = ({ auth }: StoreState) => Boolean(auth.touchIDEnabledFor);
export const getPinCodeEnabledFor = ({ auth }: StoreState) => auth.pinCodeEnabledFor;
export const getIsPinCodeEnabled = ({ auth }: StoreState) => Boolean(auth.pinCodeEnabledFor);
export const getTouchIDEnabledForUser = (state: StoreState) =>
  getIsTouchIDEnabled(state) && isSameEmail(state.auth.touchIDEnabledFor, state.consumer.email);
export const getPinCodeEnabledForUser = (state: StoreState) =>
  getIsPinCodeEnabled(state) && isSameEmail(state.auth.pinCodeEnabledFor, state.consumer.email);
export const getShowPinOnLaunch = (state: StoreState) =>
  getIsPinCodeEnabled(state) && !getDeviceLoginFailed(state);
