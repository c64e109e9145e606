import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import * as consumer from '../../profile/store/consumerActions';
import { type FailureAction, makeGetActionError } from '../../services/errorHelpers';
import { isRefusal } from '../../services/request/ApiError';
import * as idCheck from './actions';
import type { ConsumerIdentities, IdCheckWorkflow } from './records';
import { type IdCheckState, initialState, profileChecksIn } from './state';

interface IdCheckAction extends FailureAction {
  workflowName?: IdCheckWorkflow;
  countryCode?: string;
  // biome-ignore lint/suspicious/noExplicitAny: each reply gets its shape in its case below
  data?: any;
}

const SOFT_CHECK_ATTEMPTS = 2;

const idle = { isFetching: false, isPosting: false };
export const getVerificationError = makeGetActionError('idCheck.reducer');
const softCheckError = () => t('idCheck.reducer.defaultSoftCheckError');

export function idCheckReducer(state = initialState, action: IdCheckAction): IdCheckState {
  const change = changeOf(state, action);
  return change ? { ...state, ...change } : state;
}

function changeOf(state: IdCheckState, action: IdCheckAction): Partial<IdCheckState> | undefined {
  const { data } = action;
  switch (action.type) {
    case idCheck.START_ID_CHECK_WORKFLOW:
      return { currentWorkflow: action.workflowName, lastWorkflow: action.workflowName };
    case idCheck.START_ID_CHECK_FROM_PROFILE:
      return { currentWorkflow: 'PROFILE' };
    case idCheck.START_ID_CHECK_FROM_FAILED_PREAPPROVAL:
      return { currentWorkflow: 'FAILED_PREAPPROVAL' };
    case idCheck.FINISH_ID_CHECK_WORKFLOW:
      return { currentWorkflow: null, sdkToken: null, rejectedBureaus: null };
    case idCheck.CLEAR_LAST_ID_CHECK_WORKFLOW:
      return { lastWorkflow: null };

    case idCheck.FETCH_CONSUMER_IDENTITIES_REQUEST:
    case idCheck.FETCH_PASSPORT_COUNTRIES_REQUEST:
    case idCheck.SELECT_PASSPORT_COUNTRY_REQUEST:
      return { isFetching: true };
    case idCheck.FETCH_CONSUMER_IDENTITIES_SUCCESS:
      return { ...idle, ...fetched(data ?? {}) };
    case idCheck.FETCH_CONSUMER_IDENTITIES_FAILURE:
      return idle;
    // The countries may come while a check is under way, which goes on.
    case idCheck.FETCH_PASSPORT_COUNTRIES_SUCCESS:
      return { isFetching: false, passportCountries: namesIn(data) };
    case idCheck.SELECT_PASSPORT_COUNTRY_SUCCESS:
      return { isFetching: false, passportCountryCode: action.countryCode };
    case idCheck.FETCH_PASSPORT_COUNTRIES_FAILURE:
    case idCheck.SELECT_PASSPORT_COUNTRY_FAILURE:
      return { isFetching: false };

    case idCheck.FETCH_SDK_TOKEN_SUCCESS:
      return { applicantId: data?.applicantId ?? null, sdkToken: data?.sdkToken ?? null };
    case idCheck.RESET_SDK_TOKEN:
      return { sdkToken: state.sdkToken === '' ? '' : null };
    case idCheck.SUBMIT_CHECK_REQUEST:
      return { sdkToken: null, isPosting: true };
    case idCheck.SUBMIT_CHECK_SUCCESS:
      return { biometricStatus: 'CHECK_SUBMITTED', applicantId: null, isPosting: false };
    case idCheck.SUBMIT_CHECK_FAILURE:
      return { sdkToken: '', ...unlessInDoubt(action, { isPosting: false }) };

    case idCheck.VERIFY_CONSUMER_PROFILE_REQUEST:
      return { isPosting: true, errorMessage: null, isUpdatingProfile: false };
    case idCheck.CREDIT_HEADER_REQUEST:
    case idCheck.VERIFY_LICENCE_REQUEST:
    case idCheck.VERIFY_MEDICARE_REQUEST:
    case idCheck.VERIFY_PASSPORT_REQUEST:
      return { isPosting: true, errorMessage: null };

    case idCheck.VERIFY_CONSUMER_PROFILE_SUCCESS:
      return { errorMessage: data?.status === 'REJECTED' ? softCheckError() : null };
    case idCheck.VERIFY_CONSUMER_PROFILE_FAILURE:
      return {
        isPosting: false,
        errorMessage: isRefusal(action.error?.error) ? softCheckError() : null,
      };
    case idCheck.SOFT_ID_CHECK_UNAVAILABLE:
      return { errorMessage: softCheckError() };
    case consumer.UPDATE_CONSUMER_ADDRESS_FAILURE:
      return { isPosting: false };
    case consumer.UPDATE_PROFILE_REQUEST:
      return { isUpdatingProfile: true };
    case consumer.UPDATE_PROFILE_FAILURE:
    case consumer.UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE:
      return { isUpdatingProfile: false };

    case idCheck.CREDIT_HEADER_SUCCESS:
      return {
        isPosting: false,
        errorMessage: null,
        rejectedBureaus: listOrNull(data?.rejectedCreditBureaus),
      };
    case idCheck.CREDIT_HEADER_FAILURE:
      return { isPosting: false, errorMessage: null };
    case idCheck.CREDIT_HEADER_CLEAR:
      return { rejectedBureaus: null };

    case idCheck.VERIFY_LICENCE_SUCCESS:
    case idCheck.VERIFY_MEDICARE_SUCCESS:
    case idCheck.VERIFY_PASSPORT_SUCCESS:
      return data?.status === 'REJECTED'
        ? {
            errorMessage: t('idCheck.reducer.rejectedError'),
            hasPassedIdCheckInCurrentSession: false,
          }
        : { errorMessage: null, hasPassedIdCheckInCurrentSession: true };
    case idCheck.VERIFY_LICENCE_FAILURE:
    case idCheck.VERIFY_MEDICARE_FAILURE:
    case idCheck.VERIFY_PASSPORT_FAILURE:
      return unlessInDoubt(action, { isPosting: false, ...getVerificationError(action) });

    case CLEAR_ERROR:
      return state.errorMessage ? { errorMessage: null } : undefined;
  }
}

/** Without an answer nobody knows yet: the new status, which is asked for then, ends the posting. */
const unlessInDoubt = ({ error }: IdCheckAction, change: Partial<IdCheckState>) =>
  error ? change : {};

const namesIn = (data: unknown): Record<string, string> =>
  Object.fromEntries(Object.entries(data ?? {}).filter(([, name]) => typeof name === 'string'));

const listOrNull = <Entry>(list?: Entry[]) => (Array.isArray(list) ? list : null);

function fetched(data: ConsumerIdentities): Partial<IdCheckState> {
  const identityDocuments = listOrNull(data.identityDocuments);
  const softChecks = profileChecksIn(identityDocuments);
  return {
    identityCheckStatus: data.identityCheckStatus ?? null,
    identityDocuments,
    creditHeaderCheckEnabled: data.creditHeaderCheckEnabled === true,
    identityCheckMetadata: data.identityCheckMetadata ?? null,
    biometricStatus: data.biometricCheckProgress ?? null,
    biometricEnabled: data.biometricCheckEnabled === true,
    softIdCheckAvailable: softChecks === 0,
    softIdCheckRemaining: softChecks < SOFT_CHECK_ATTEMPTS,
  };
}
