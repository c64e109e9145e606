import type { Action } from 'redux';
import type { CountryCode } from '../../../base/settings';
import { SET_REGION_DATA } from '../../../profile/store/consumerActions';
import { type FailureAction, makeGetActionError } from '../../../services/errorHelpers';
import * as reset from './actions';

interface PasswordResetState {
  isFetching: boolean;
  isPosting?: boolean;
  errorKey?: string;
  errorMessage?: string;
  /** Partly hidden, as the service sent it. */
  mobile?: string | null;
  shouldDisableEmailVerification: boolean;
  resetEmail?: string;
  /** The code that proves whose account it is. */
  resetToken?: string;
  error?: FailureAction['error'];
  showMobilePrompt?: boolean;
  showDobPrompt?: boolean;
  showCreditCardPrompt?: boolean;
  /** The ending of the card that is asked for. */
  ccHint?: string;
  twoFactorChallengeAnswers?: reset.ChallengeAnswers;
  countryCode: CountryCode | null;
}

declare global {
  interface StoreState {
    passwordReset: PasswordResetState;
  }
}

type PasswordResetAction = Action<string> &
  Partial<PasswordResetState> & {
    data?: Pick<PasswordResetState, 'mobile'> & { shouldDisableEmailVerification?: boolean };
    code?: string;
    challenges?: reset.TwoFactorChallenge[];
    twoFactorChallenges?: reset.ChallengeAnswers;
  };

const initialState: PasswordResetState = {
  isFetching: false,
  shouldDisableEmailVerification: false,
  countryCode: null,
};

const noError = { errorKey: undefined, errorMessage: undefined };
const errorOf = makeGetActionError('passwordReset.reducer');

export function passwordResetReducer(
  state = initialState,
  action: PasswordResetAction,
): PasswordResetState {
  const change = changeOf(state, action);
  return change ? { ...state, ...change } : state;
}

function changeOf(
  { countryCode }: PasswordResetState,
  action: PasswordResetAction,
): Partial<PasswordResetState> | undefined {
  switch (action.type) {
    case reset.EMAIL_INFORMATION_REQUEST:
      // Begins anew, whatever an earlier reset still waits for.
      return {
        ...noError,
        isFetching: true,
        isPosting: false,
        shouldDisableEmailVerification: false,
      };
    case reset.EMAIL_INFORMATION_SUCCESS:
      return {
        isFetching: false,
        mobile: action.data?.mobile,
        shouldDisableEmailVerification: action.data?.shouldDisableEmailVerification === true,
      };
    case reset.EMAIL_INFORMATION_FAILURE:
      return { ...errorOf(action, countryCode), isFetching: false };

    case reset.REQUEST_RESET_PASSWORD_REQUEST:
    case reset.REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST:
    case reset.RESET_PASSWORD_REQUEST:
    case reset.EMAIL_RECOVERY_PASSWORD_RESET_REQUEST:
      return { ...noError, isPosting: true };
    case reset.EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST:
      return {
        ...noError,
        isPosting: true,
        resetToken: action.code,
        twoFactorChallengeAnswers: action.twoFactorChallenges,
      };

    case reset.REQUEST_RESET_PASSWORD_SUCCESS:
      return { isPosting: false, resetEmail: action.resetEmail };
    case reset.REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS:
      return { isPosting: false, resetEmail: action.resetEmail, resetToken: action.resetToken };
    case reset.RESET_PASSWORD_SUCCESS:
    case reset.EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS:
    case reset.EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS:
      return { isPosting: false };

    case reset.REQUEST_RESET_PASSWORD_FAILURE:
    case reset.REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE:
    case reset.RESET_PASSWORD_FAILURE:
      return { ...errorOf(action, countryCode), isPosting: false, error: action.error };
    case reset.EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE:
    case reset.EMAIL_RECOVERY_PASSWORD_RESET_FAILURE:
      return { ...errorOf(action, countryCode), isPosting: false };

    case reset.START_EMAIL_RECOVERY_FLOW:
      return { ...noError, isPosting: false, isFetching: false, ...promptsFor(action.challenges) };
    case SET_REGION_DATA:
      return { countryCode: action.countryCode };
  }
}

function promptsFor(challenges: reset.TwoFactorChallenge[] = []) {
  const asks = (type: string) => challenges.some((challenge) => challenge.type === type);
  const cards = challenges.filter(({ type }) => type === 'CREDIT_CARD');
  return {
    showMobilePrompt: asks('PHONE_NUMBER'),
    showDobPrompt: asks('DATE_OF_BIRTH'),
    showCreditCardPrompt: cards.length > 0,
    ccHint: cards.at(-1)?.hint ?? '',
  };
}
