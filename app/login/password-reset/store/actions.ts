import type { CountryCode, Region } from '../../../base/settings';
import type { SendBy } from '../../store/twoFactorActions';

// Many of these records carry a password, a code or answers: nothing may print their payloads.

export const EMAIL_INFORMATION_REQUEST = 'EMAIL_INFORMATION_REQUEST';
export const EMAIL_INFORMATION_SUCCESS = 'EMAIL_INFORMATION_SUCCESS';
export const EMAIL_INFORMATION_FAILURE = 'EMAIL_INFORMATION_FAILURE';
export const REQUEST_RESET_PASSWORD_REQUEST = 'REQUEST_RESET_PASSWORD_REQUEST';
export const REQUEST_RESET_PASSWORD_SUCCESS = 'REQUEST_RESET_PASSWORD_SUCCESS';
export const REQUEST_RESET_PASSWORD_FAILURE = 'REQUEST_RESET_PASSWORD_FAILURE';
export const REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST =
  'REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST';
export const REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS =
  'REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS';
export const REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE =
  'REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE';
export const RESET_PASSWORD_REQUEST = 'RESET_PASSWORD_REQUEST';
export const RESET_PASSWORD_SUCCESS = 'RESET_PASSWORD_SUCCESS';
export const RESET_PASSWORD_FAILURE = 'RESET_PASSWORD_FAILURE';
export const START_EMAIL_RECOVERY_FLOW = 'START_EMAIL_RECOVERY_FLOW';
export const EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST = 'EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST';
export const EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS = 'EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS';
export const EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE = 'EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE';
export const EMAIL_RECOVERY_PASSWORD_RESET_REQUEST = 'EMAIL_RECOVERY_PASSWORD_RESET_REQUEST';
export const EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS = 'EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS';
export const EMAIL_RECOVERY_PASSWORD_RESET_FAILURE = 'EMAIL_RECOVERY_PASSWORD_RESET_FAILURE';

/** A question that the service asks besides the code. Types that the app does not know are left out. */
export interface TwoFactorChallenge {
  type: string;
  /** The ending of the card that is asked for. */
  hint?: string;
}

/** Only what was answered. The day of birth is written "YYYY-MM-DD". */
export type ChallengeAnswers = Partial<
  Record<'PHONE_NUMBER' | 'DATE_OF_BIRTH' | 'CREDIT_CARD', string>
>;

interface NewPassword {
  resetEmail: string;
  password: string;
  resetToken: string;
}

export const fetchEmailInformation = (email: string) =>
  ({ type: EMAIL_INFORMATION_REQUEST, email }) as const;

/** `clearResetToken`: the code that was typed before counts no more. */
export const requestPasswordReset = ({
  resetEmail,
  sendBy,
  clearResetToken = false,
}: {
  resetEmail: string;
  sendBy: SendBy;
  clearResetToken?: boolean;
}) => ({ type: REQUEST_RESET_PASSWORD_REQUEST, resetEmail, sendBy, clearResetToken }) as const;

export const passwordResetTokenCheck = (proof: { resetEmail: string; resetToken: string }) =>
  ({ type: REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST, ...proof }) as const;

export const passwordReset = ({ resetEmail, password, resetToken }: NewPassword) =>
  ({ type: RESET_PASSWORD_REQUEST, resetEmail, password, resetToken }) as const;

export const requestEmailRecoveryChallengeCheck = (check: {
  email: string;
  code: string;
  twoFactorChallenges: ChallengeAnswers;
  countryCode: CountryCode;
  region: Region | null;
}) => ({ type: EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST, ...check }) as const;

export const requestEmailRecoveryPasswordReset = ({
  resetEmail,
  password,
  resetToken,
}: NewPassword) =>
  ({
    type: EMAIL_RECOVERY_PASSWORD_RESET_REQUEST,
    email: resetEmail,
    code: resetToken,
    newPassword: password,
  }) as const;
