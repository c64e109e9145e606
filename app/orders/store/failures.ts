import { t } from '../../i18n/translator';
import { EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE } from '../../payment-methods/apple-pay/store/actions';
import {
  COMPLETE_CARD_ADD_FAILURE,
  TOKENIZE_CARD_FAILURE,
} from '../../payment-methods/store/actions';
import {
  CardErrorMap,
  checkFailureText,
  preApprovalsActionErrorMap,
} from '../../payment-methods/store/errorMaps';
import {
  THREEDS_FINALISE_REQUEST_FAILURE,
  THREEDS_INIT_REQUEST_FAILURE,
} from '../../payment-methods/store/threeDSActions';
import {
  type FailureAction,
  failureText,
  getTolvenarError,
  makeGetActionError,
} from '../../services/errorHelpers';
import { isRefusal, TIMEOUT_ERROR_CODE } from '../../services/request/ApiError';
import { formatMoney } from '../../ui/format/money';
import * as orders from './actions';
import type { Money } from './records';

const getActionError = makeGetActionError('orders.reducer');

/** A request without an error was never sent, since its consumer is being signed out: the next one reads no text of it. */
const wasSent = ({ error, key }: FailureAction) => Boolean(error ?? key);

/** Why something could not be read. */
export const readingError = (action: FailureAction) =>
  wasSent(action) ? failureText(action.error, getActionError(action).errorMessage) : null;

/** Why a payment or a change of method failed. `error` may be the failure of another flow, which has its own words. */
export function paymentError(action: FailureAction) {
  const { error } = action;
  const errorMessage = texts[error?.type ?? error?.key]?.(error);
  if (errorMessage !== undefined) {
    return { errorKey: (!error.type && error.key) || null, errorMessage };
  }
  const isOwn = error?.type === orders.ORDER_CHANGE_PREFERRED_CARD_FAILURE;
  return getActionError(isOwn ? error : { ...action, key: error?.key });
}

/** No answer says nothing against the card. */
const badDetails = ({ resultCode }: FailureAction & { resultCode?: number | string }) =>
  resultCode === TIMEOUT_ERROR_CODE ? undefined : t('orders.problemWithPaymentDetails');
/** A payment that was told as failed has arrived: what the order owes now. */
export const earlierPaymentText = ({ key, owed }: { key?: string; owed?: Money }) =>
  t(`orders.reducer.${orders.ORDER_PAYMENT_FLOW_FAILURE}.${key}`, { owed: formatMoney(owed) });
const cancelled = () => t('cards.threeDS.authenticationCancelled');

const texts: Record<string, (failure: FailureAction) => string | undefined> = {
  earlier_payment_made: earlierPaymentText,
  earlier_payment_unclear: earlierPaymentText,
  [TOKENIZE_CARD_FAILURE]: badDetails,
  [orders.ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE]: badDetails,
  [COMPLETE_CARD_ADD_FAILURE]: (failure) => getTolvenarError(CardErrorMap, failure)?.message,
  [THREEDS_INIT_REQUEST_FAILURE]: () => t('cards.threeDS.initFailed'),
  [THREEDS_FINALISE_REQUEST_FAILURE]: checkFailureText,
  [orders.ORDER_PAY_NOW_USER_CANCEL_3DS]: cancelled,
  [orders.ORDER_CHANGE_PREFERRED_CARD_USER_CANCEL_3DS]: cancelled,
  // Why the service refused the card behind Apple Pay.
  [EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE]: ({ error }) =>
    error?.json?.data || isRefusal(error?.error)
      ? preApprovalsActionErrorMap[EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE](
          error?.json?.data?.card_type,
        ).message
      : undefined,
};
