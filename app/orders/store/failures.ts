import { t } from '../../i18n/translator';
import { EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE } from '../../payment-methods/apple-pay/store/actions';
import { TOKENIZE_CARD_FAILURE } from '../../payment-methods/store/actions';
import { preApprovalsActionErrorMap } from '../../payment-methods/store/errorMaps';
import { type FailureAction, makeGetActionError } from '../../services/errorHelpers';
import { ORDER_CHANGE_PREFERRED_CARD_FAILURE } from './actions';
import type { OrderAction } from './OrderAction';
import type { OrderState } from './state';

export const EXCHANGE_FAILURE = EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE;

const getActionError = makeGetActionError('orders.reducer');

/** A request without an error was never sent, since its consumer is being signed out: the next one reads no text of it. */
export const wasSent = ({ error, key }: FailureAction) => Boolean(error ?? key);

export const requestError = (action: FailureAction) =>
  wasSent(action) ? getActionError(action) : undefined;

/** What a payment ended with. `error` may be the failure of another flow. */
export function paymentError(action: OrderAction): Partial<OrderState> {
  const { error, hideError = false } = action;
  const ended = { isPosting: false, showFailureModal: !hideError };
  if (error?.type === EXCHANGE_FAILURE) return { ...ended, errorMessage: walletTokenError(error) };
  if (hideError) return ended;
  const isCardChange = error?.type === ORDER_CHANGE_PREFERRED_CARD_FAILURE;
  return {
    ...ended,
    ...getActionError(isCardChange ? error : action),
    ...(error?.type === TOKENIZE_CARD_FAILURE && {
      errorMessage: t('orders.problemWithPaymentDetails'),
    }),
  };
}

/** Why the service refused the card behind Apple Pay. */
export const walletTokenError = ({ error }: FailureAction) =>
  preApprovalsActionErrorMap[EXCHANGE_FAILURE](error?.json?.data?.card_type).message;
