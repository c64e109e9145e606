/*
 * Keeps the progress of a sign-up: what is waiting for an answer, which step is shown, who is
 * signing up and which error or notice to display. Each action is turned into a partial change by
 * `changeOf`, which the reducer lays over the state. A key present with the value undefined
 * therefore clears that field, while a key left out keeps it.
 */
import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { type FailureAction, makeGetActionError } from '../../services/errorHelpers';
import * as register from './actions';

interface RegisterState extends register.RegisterProfile {
  /** A registration or a code is with the service. */
  isFetching: boolean;
  /** A new code is asked for. */
  isPosting: boolean;
  crpEnabled: boolean;
  /** Of the redesigned sign-up: 1 credentials, 2 code, 3 details. */
  registrationStep: number;
  registrationId?: string;
  /** As typed, without the calling code. */
  mobile?: string;
  errorKey?: string;
  errorMessage?: string;
  successNotice?: string;
}

declare global {
  // Adds this slice to the global store type, which the selectors read without importing it.
  interface StoreState {
    register: RegisterState;
  }
}

/**
 * One loose type for all actions handled here, so a field may be absent and each case takes just
 * what it needs.
 */
interface RegisterAction extends FailureAction, register.RegisterProfile {
  registrationId?: string;
  mobile?: string | null;
  nextStep?: number;
}

export const initialState: RegisterState = {
  isFetching: false,
  isPosting: false,
  crpEnabled: false,
  registrationStep: 1,
};

const noError = { errorKey: undefined, errorMessage: undefined };
const errorOf = makeGetActionError('register.reducer.errors');

export function registerReducer(state = initialState, action: RegisterAction): RegisterState {
  const change = changeOf(state, action);
  // No change returns the same object, so selectors comparing by reference see nothing new.
  return change ? { ...state, ...change } : state;
}

function changeOf(
  state: RegisterState,
  action: RegisterAction,
): Partial<RegisterState> | undefined {
  const { registrationId } = action;
  // The state has no null for a missing number, so null from `userMobileSet` becomes undefined.
  const mobile = action.mobile ?? undefined;
  switch (action.type) {
    case register.REGISTER_REQUEST:
      return { isFetching: true, errorMessage: undefined };
    case register.REGISTER_SUCCESS:
      // Both values are written even when absent, so an old id or number can't outlive a new
      // registration.
      return { isFetching: false, registrationId, mobile };
    case register.REGISTER_IN_PROGRESS:
      return { isFetching: false, registrationId };
    // Spreading a missing error adds nothing, so whatever message is there stays, but waiting ends
    // in either case.
    case register.REGISTER_ERROR:
    case register.VERIFY_ERROR:
      // Without an error the consumer has left the sign-up.
      return { ...(action.error && errorOf(action)), isFetching: false };

    case register.VERIFY_REQUEST:
      return { ...noError, isFetching: true };
    case register.VERIFY_SUCCESS:
      // The id has served its purpose once the code is accepted.
      return { isFetching: false, registrationId: undefined, errorMessage: undefined };
    case register.RESEND_VERIFY_REQUEST:
      // The earlier notice goes too, so it can't be taken for the answer to this request.
      return { ...noError, isPosting: true, successNotice: undefined };
    case register.RESEND_VERIFY_SUCCESS:
      return {
        ...noError,
        isPosting: false,
        successNotice: t('register.reducer.RESEND_VERIFY_SUCCESS.successNotice'),
      };
    case register.RESEND_VERIFY_FAILURE:
      return { ...errorOf(action), isPosting: false };

    case register.REGISTER_STEP_1_SUCCESS: {
      const { givenNames, otherGivenNames, surname, dob } = action;
      // Replaces all four together: without `otherGivenNames` in the action, the earlier ones are
      // cleared.
      return { ...noError, givenNames, otherGivenNames, surname, dob };
    }
    case register.REGISTER_STEP_1_FAILURE:
      return errorOf(action);

    case register.REGISTER_NEXT_STEP:
      // An action without a step keeps the current one.
      return { registrationStep: action.nextStep ?? state.registrationStep };
    case register.RESET_STEP:
      // Moves the step alone. The mobile and the names stay, so the first step can be filled
      // again.
      return { registrationStep: 1 };
    case register.USER_MOBILE_SET:
      return { mobile };
    case register.CLEAR_REGISTER_MOBILE:
      return { mobile: undefined };

    case register.VERIFY_REQUIRED:
    case register.REGISTER_STEP_1_REQUEST:
    case CLEAR_ERROR:
      // With no error to clear this yields undefined, and the state keeps its identity.
      return state.errorKey || state.errorMessage ? noError : undefined;
  }
}
