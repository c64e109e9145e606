/*
 * Defines the messages by which the sign-up's screens, its workflows and the store speak of
 * registering, verifying a code, checking personal details and moving between steps. A request
 * carries what the service needs, and its success or failure comes back as a separate action that
 * the reducer turns into state. The creators return readonly literals, so an action's `type` can
 * tell its fields apart.
 */
import type { Dayjs } from 'dayjs';
import type { CountryCode } from '../../base/settings';
import type { AccessTokenReply } from '../../login/store/actions';
import type { ConsumerAddress } from '../../profile/store/addresses';

export const REGISTER_REQUEST = 'REGISTER_REQUEST';
export const REGISTER_SUCCESS = 'REGISTER_SUCCESS';
export const REGISTER_ERROR = 'REGISTER_ERROR';
export const REGISTER_IN_PROGRESS = 'REGISTER_IN_PROGRESS';
export const VERIFY_REQUIRED = 'VERIFY_REQUIRED';
export const VERIFY_REQUEST = 'VERIFY_REQUEST';
export const VERIFY_SUCCESS = 'VERIFY_SUCCESS';
export const VERIFY_ERROR = 'VERIFY_ERROR';
export const RESEND_VERIFY_REQUEST = 'RESEND_VERIFY_REQUEST';
export const RESEND_VERIFY_SUCCESS = 'RESEND_VERIFY_SUCCESS';
export const RESEND_VERIFY_FAILURE = 'RESEND_VERIFY_FAILURE';
/**
 * These check the personal details. They are not the `registrationStep` 1 of the redesign, which
 * stands for the credentials.
 */
export const REGISTER_STEP_1_REQUEST = 'REGISTER_STEP_1_REQUEST';
export const REGISTER_STEP_1_SUCCESS = 'REGISTER_STEP_1_SUCCESS';
export const REGISTER_STEP_1_FAILURE = 'REGISTER_STEP_1_FAILURE';
export const REGISTER_NEXT_STEP = 'REGISTER_NEXT_STEP';
export const RESET_STEP = 'RESET_STEP';
export const USER_MOBILE_SET = 'USER_MOBILE_SET';
export const CLEAR_REGISTER_MOBILE = 'CLEAR_REGISTER_MOBILE';

/** Carries the password: it must not be logged. */
export const register = (
  email: string,
  password: string,
  mobile: string,
  countryCode: CountryCode,
) => ({ type: REGISTER_REQUEST, email, password, mobile, countryCode }) as const;
/**
 * The id names this registration in the later code requests. The reducer keeps it with the mobile,
 * which the first step can then show again.
 */
export const registerSuccess = (registrationId: string, email: string, mobile: string) =>
  ({ type: REGISTER_SUCCESS, registrationId, email, mobile }) as const;
/**
 * Brings an id but no mobile, and the reducer leaves the stored mobile as it was.
 */
export const registerInProgress = (registrationId: string) =>
  ({ type: REGISTER_IN_PROGRESS, registrationId }) as const;

export const verifyRequired = () => ({ type: VERIFY_REQUIRED }) as const;
export const verify = (registrationId: string, code: string) =>
  ({ type: VERIFY_REQUEST, registrationId, code }) as const;
export const verifySuccess = (token: AccessTokenReply) =>
  ({ type: VERIFY_SUCCESS, token }) as const;
/**
 * Asks for another code for the same registration. Its progress shows in `isPosting`, apart from
 * `isFetching`.
 */
export const resendVerifyCode = (registrationId: string) =>
  ({ type: RESEND_VERIFY_REQUEST, registrationId }) as const;

/** Has names and date of birth ("DD/MM/YYYY") checked. `isUpdating`: they correct a profile that exists. */
export const registerStep1 = (
  givenNames: string | undefined,
  surname: string | undefined,
  dob: string | undefined,
  otherGivenNames?: string,
  isUpdating?: boolean,
  address: ConsumerAddress | null = null,
) =>
  ({
    type: REGISTER_STEP_1_REQUEST,
    givenNames,
    surname,
    dob,
    otherGivenNames,
    isUpdating,
    address,
  }) as const;

export interface RegisterProfile {
  givenNames?: string;
  otherGivenNames?: string;
  surname?: string;
  /**
   * A parsed date, unlike the "DD/MM/YYYY" text that the request takes.
   */
  dob?: Dayjs;
}
/**
 * The profile is spread into the action, so the reducer reads `givenNames` and the rest directly
 * from it.
 */
export const registerStep1Success = (profile: RegisterProfile) =>
  ({ type: REGISTER_STEP_1_SUCCESS, ...profile }) as const;

/**
 * Sets the step outright and does not count up: 3 leads to the details from anywhere.
 */
export const registerNextStep = (nextStep: number) =>
  ({ type: REGISTER_NEXT_STEP, nextStep }) as const;
export const resetStep = () => ({ type: RESET_STEP }) as const;
/**
 * Null clears the number, as the reducer stores it as undefined.
 */
export const userMobileSet = (mobile: string | null) =>
  ({ type: USER_MOBILE_SET, mobile }) as const;
export const clearRegisterMobile = () => ({ type: CLEAR_REGISTER_MOBILE }) as const;
