import { put, type SagaGenerator, select, take } from 'typed-redux-saga';
import type { Here } from '../../base/navigation/fromHere';
import { leave } from '../../base/navigation/leave';
import { ask } from '../../base/workflows/ask';
import { CLEAR_ORDER_ERROR_STATE } from '../../orders/store/actions';
import { askApplePay } from '../../payment-methods/askApplePay';
import { askToTokenise } from '../../payment-methods/askToTokenise';
import * as cards from '../../payment-methods/store/actions';
import type { Card, CardParams } from '../../payment-methods/store/records';
import { getPreferredCard } from '../../payment-methods/store/selectors';
import { getTolvenarCardAuEnabled } from '../../services/flags/store/selectors';
import { IsLoading } from '../../services/loading/isLoading';
import { CREATE_PRE_APPROVAL_FLOW_CANCELLED } from '../store/actions';
import type { PaymentMethodType, PreApprovalSummary } from '../store/records';
import { getChannelType, getPreApprovalError } from '../store/selectors';
import { tellInTab } from '../tellInTab';
import { tokenisationFailureToast } from './failureToasts';
import { StepFailure } from './StepFailure';

/** There sheets ask and toasts tell; the pre-approval screen does both itself. */
const isOnCardTab = (state: StoreState) =>
  getChannelType(state) === 'CARD' || getTolvenarCardAuEnabled(state);

/** Binds what pays to the summary, and names the card. Nothing when that failed, or the consumer gave up or has left. */
export function* tokenisePaymentSource(
  method: PaymentMethodType,
  { id, cardSetup }: PreApprovalSummary,
  here: Here,
) {
  const cardParams = yield* method === 'APPLE_PAY'
    ? getApplePayPaymentSource(id, here)
    : getCardPaymentParams(here);
  if (!cardParams) return undefined;
  const { type } = yield* askToTokenise(cardParams, false, cardSetup?.url, cardSetup?.traceId);
  leave('tolvenarCardCVV', { keepsErrors: true });
  if (type === cards.TOKENIZE_CARD_SUCCESS)
    return { cardToken: 'token' in cardParams ? (cardParams.token ?? undefined) : undefined };
  if ((yield* select(isOnCardTab)) || !here.isInFront())
    yield* tellInTab(tokenisationFailureToast(yield* select(getPreApprovalError)));
  return undefined;
}

function* getCardPaymentParams(here: Here): SagaGenerator<CardParams | undefined> {
  const { token, cvvRequired } = yield* getPreferredCardForPreApproval();
  if (!cvvRequired) return { token };
  const answer = yield* askForSecurityCode(here);
  if (answer?.type !== cards.CVV_SUBMITTED) return undefined;
  return { token, cardSecurityCode: (answer as ReturnType<typeof cards.submitCardCvv>).value };
}

function* askForSecurityCode(here: Here) {
  const answers = [cards.CVV_SUBMITTED, cards.CVV_CANCELLED];
  if (!(yield* select(isOnCardTab))) return yield* ask(cards.cvvRequest(), answers);
  return here.leadOn('tolvenarCardCVV') ? yield* take(answers) : undefined;
}

function* getPreferredCardForPreApproval() {
  const known = yield* select(getPreferredCard);
  // While the choice of another one is on its way, only the service can tell. If it can't, the one known so far pays.
  const isChanging = yield* select(IsLoading, cards.UPDATE_PREFERRED_CARD_REQUEST);
  if (known && !isChanging) return known;
  const { data, error } = yield* ask(cards.getPreferredCard(), [
    cards.GET_PREFERRED_CARD_SUCCESS,
    cards.GET_PREFERRED_CARD_FAILURE,
  ]);
  const card = (data as Card | undefined) ?? known;
  if (!card?.token) throw new StepFailure('no_preferred_card', error);
  return card;
}

function* getApplePayPaymentSource(
  paymentId: PreApprovalSummary['id'],
  here: Here,
): SagaGenerator<CardParams | undefined> {
  if (!here.isInFront()) return undefined;
  const { paymentSourceId, userCancelled } = yield* askApplePay(paymentId);
  if (paymentSourceId) return { paymentSourceId };
  yield* put({ type: CLEAR_ORDER_ERROR_STATE });
  if (!userCancelled) throw new StepFailure('apple_pay_token_failure');
  yield* put({ type: CREATE_PRE_APPROVAL_FLOW_CANCELLED });
  return undefined;
}
