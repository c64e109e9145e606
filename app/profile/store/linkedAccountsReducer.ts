/*
 * Keeps the consumer's frequent flyer membership and the state of the request that links or
 * unlinks it. `changeOf` works out only the fields that an action changes, and the reducer lays
 * them over the old ones. The membership comes from two places: the consumer record, whenever that
 * is fetched, and the reply to a linking.
 */
import type { Action } from 'redux';
import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { t } from '../../i18n/translator';
import { failureText } from '../../services/errorHelpers';
import type { ApiError } from '../../services/request/ApiError';
import { FETCH_CONSUMER_SUCCESS } from './consumerActions';
import * as linked from './linkedAccountsActions';

interface Membership {
  memberId: string | null;
  surname: string | null;
  /** Only the consumer record tells it. */
  linkedAt: string | number | null;
}

interface FrequentFlyer extends Membership {
  isPosting: boolean;
  errorKey: string | null;
  /** The service's own text, if it gave one. */
  errorMessage: string | null;
}

interface LinkedAccountsState {
  qantasFrequentFlyer: FrequentFlyer;
}

declare global {
  interface StoreState {
    linkedAccounts: LinkedAccountsState;
  }
}

interface LinkedAccountsAction extends Action<string> {
  /**
   * Two shapes in one: the consumer record nests the membership under `qantasFrequentFlyer`, while
   * the reply to a linking has its fields at the top.
   */
  data?: Partial<Membership> & { qantasFrequentFlyer?: Partial<Membership> | null };
  error?: Partial<ApiError>;
}

const noError = { errorKey: null, errorMessage: null };
const notLinked = { memberId: null, surname: null };

const initialState: LinkedAccountsState = {
  qantasFrequentFlyer: { ...notLinked, ...noError, linkedAt: null, isPosting: false },
};

export function linkedAccountsReducer(
  state = initialState,
  action: LinkedAccountsAction,
): LinkedAccountsState {
  const change = changeOf(state.qantasFrequentFlyer, action);
  // No change returns the same state object, so subscribers see nothing new. That covers all types
  // that `changeOf` does not know.
  return change ? { qantasFrequentFlyer: { ...state.qantasFrequentFlyer, ...change } } : state;
}

function changeOf(
  flyer: FrequentFlyer,
  { type, data, error }: LinkedAccountsAction,
): Partial<FrequentFlyer> | undefined {
  switch (type) {
    case FETCH_CONSUMER_SUCCESS: {
      const membership = data?.qantasFrequentFlyer;
      // A record without a membership clears all three fields, so a link that has ended elsewhere
      // goes from here too. A running request and its error are left alone.
      return { ...memberOf(membership), linkedAt: membership?.linkedAt ?? null };
    }
    case linked.ADD_FLYER_DETAILS_REQUEST:
    case linked.REMOVE_FLYER_DETAILS_REQUEST:
      return { ...noError, isPosting: true };
    case linked.ADD_FLYER_DETAILS_SUCCESS:
      return { ...memberOf(data), isPosting: false };
    case linked.REMOVE_FLYER_DETAILS_SUCCESS:
      return { ...notLinked, isPosting: false };
    case linked.ADD_FLYER_DETAILS_FAILURE:
    case linked.REMOVE_FLYER_DETAILS_FAILURE:
      // A failure that comes without an error still ends the posting, but leaves no message to
      // show.
      return {
        isPosting: false,
        errorKey: error?.json?.errorCode ?? null,
        errorMessage: error ? reasonOf(error) : null,
      };
    case CLEAR_ERROR:
      // Answers with a change only if there is an error to clear; otherwise each `CLEAR_ERROR`
      // would make a new state object for nothing.
      return flyer.errorKey || flyer.errorMessage ? noError : undefined;
  }
}

/**
 * The service's own message comes first; the general text is built only when that is null or
 * undefined.
 */
const reasonOf = (error: Partial<ApiError>) =>
  error.json?.message ?? failureText(error, t('errors.default3'));

const memberOf = (reply?: Partial<Membership> | null) => ({
  memberId: reply?.memberId ?? null,
  surname: reply?.surname ?? null,
});
