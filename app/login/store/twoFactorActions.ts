export const START_2FA_FLOW = 'START_2FA_FLOW';
export const UPDATE_2FA_EMAIL_AVAILABILITY = 'UPDATE_2FA_EMAIL_AVAILABILITY';
export const REQUEST_2FA_VERIFICATION_CODE = 'REQUEST_2FA_VERIFICATION_CODE';
export const REQUEST_2FA_VERIFICATION_CODE_SUCCESS = 'REQUEST_2FA_VERIFICATION_CODE_SUCCESS';
export const REQUEST_2FA_VERIFICATION_CODE_FAILURE = 'REQUEST_2FA_VERIFICATION_CODE_FAILURE';
export const REQUEST_2FA_VERIFICATION_CHECK = 'REQUEST_2FA_VERIFICATION_CHECK';
export const REQUEST_2FA_VERIFICATION_CHECK_SUCCESS = 'REQUEST_2FA_VERIFICATION_CHECK_SUCCESS';
export const REQUEST_2FA_VERIFICATION_CHECK_FAILURE = 'REQUEST_2FA_VERIFICATION_CHECK_FAILURE';

/** How a code reaches the consumer. */
export type SendBy = 'SMS' | 'EMAIL';

export const requestVerificationCode = (request: { email: string; sendBy: SendBy }) =>
  ({ type: REQUEST_2FA_VERIFICATION_CODE, ...request }) as const;
export const request2FAVerificationCheck = (request: { email: string; code: string }) =>
  ({ type: REQUEST_2FA_VERIFICATION_CHECK, ...request }) as const;
