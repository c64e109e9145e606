/*
 * Keeps the consumer's credit limit and the contract of repayments, along with the state of the
 * request that fetches them. A request raises `isFetching`, and success or failure lowers it
 * again. A success replaces both values at once through `fetched`, while setting an amount touches
 * the limit alone. An action of another type returns the same state object, so nothing that
 * depends on it is recomputed.
 */
import { scanAndConvertFields } from '../../base/responseNormalizers';
import { type FailureAction, makeGetActionError } from '../../services/errorHelpers';
import type { Money } from '../../ui/format/money';
import * as creditLimit from './creditLimitActions';

interface RepaymentContract {
  /** Of the instalments, by their position: "0", "1" … */
  paymentDates?: Readonly<Record<string, string>>;
}

interface CreditLimitState {
  isFetching: boolean;
  errorKey: string | null;
  errorMessage: string | null;
  /** What the consumer may spend. Null until it has been fetched; a failure leaves the last one. */
  limit: Money | null;
  repaymentContract: RepaymentContract | null;
}

declare global {
  interface StoreState {
    creditLimit: CreditLimitState;
  }
}

export const initialState: CreditLimitState = {
  isFetching: false,
  errorKey: null,
  errorMessage: null,
  limit: null,
  repaymentContract: null,
};

interface CreditLimitAction extends FailureAction {
  data?: unknown;
  amount?: number;
}
interface Reply {
  creditLimit?: Money;
  repaymentContract?: RepaymentContract;
}

const getActionError = makeGetActionError('creditLimit.reducer');

export function creditLimitReducer(
  state = initialState,
  action: CreditLimitAction,
): CreditLimitState {
  switch (action.type) {
    case creditLimit.GET_CREDIT_LIMIT_REQUEST:
      // Only the old error goes; the last limit stays readable while the new one is on its way.
      return { ...state, isFetching: true, errorKey: null, errorMessage: null };
    case creditLimit.GET_CREDIT_LIMIT_SUCCESS:
      return {
        ...state,
        ...fetched(action.data),
        isFetching: false,
        errorKey: null,
        errorMessage: null,
      };
    case creditLimit.GET_CREDIT_LIMIT_FAILURE:
      return { ...state, ...getActionError(action), isFetching: false };
    case creditLimit.CLEAR_CREDIT_LIMIT_FAILURE:
      return { ...state, errorKey: null, errorMessage: null };
    case creditLimit.SET_CREDIT_LIMIT_AMOUNT:
      // Changes the amount and keeps the currency that was fetched. Spreading a null limit is
      // allowed and adds nothing.
      return { ...state, limit: { ...state.limit, amount: action.amount ?? 0 } };
    default:
      return state;
  }
}

/**
 * Gives a limit object even for a reply that has none, with its fields undefined then. After a
 * success `limit` is therefore no longer null, which is what `getIsCreditLimitFetched` tests.
 */
function fetched(data: unknown) {
  const { creditLimit, repaymentContract } = scanAndConvertFields<Reply>(data);
  return {
    limit: { amount: creditLimit?.amount, currency: creditLimit?.currency },
    repaymentContract: repaymentContract ?? null,
  };
}
