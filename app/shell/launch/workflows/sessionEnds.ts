import { DEVICE_LOGIN_ERROR, SIGN_OUT_REQUEST } from '../../../login/store/actions';

/** Whoever still leads a consumer into the app stops at these: the consumer is being signed out. */
export const sessionEnds = [SIGN_OUT_REQUEST, DEVICE_LOGIN_ERROR];
