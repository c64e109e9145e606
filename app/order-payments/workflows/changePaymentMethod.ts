import type { Action } from 'redux';
import { put, type SagaGenerator, select, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import * as orders from '../../orders/store/actions';
import { getOrderItemById } from '../../orders/store/selectors';
import { askApplePay } from '../../payment-methods/askApplePay';
import { askToTokenise } from '../../payment-methods/askToTokenise';
import { getBankAccountSelectedId } from '../../payment-methods/bank-accounts/store/selectors';
import { completeCardAdd } from '../../payment-methods/completeCardAdd';
import * as cards from '../../payment-methods/store/actions';
import type { Card, ThreeDSContinuation } from '../../payment-methods/store/records';
import * as threeDS from '../../payment-methods/store/threeDSActions';
import {
  closeChallenge,
  finishThreeDSCheck,
  needsThreeDSCheck,
  startThreeDSCheck,
} from '../../payment-methods/threeDSCheck';
import { eventName } from '../../services/analytics/eventName';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import * as api from '../../services/api/orders';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { type ChangeRequest, request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { showToast } from '../../ui/toast/store/actions';
import { leaveFor } from './leaveFor';
import { validateOrderPaymentCard } from './validateOrderPaymentCard';

type Change = ReturnType<typeof orders.orderChangePreferredCard>;
type Completion = Action<string> & ThreeDSContinuation<Omit<Change, 'cardParams'> | undefined>;

const answers = [
  orders.ORDER_CHANGE_PREFERRED_CARD_SUCCESS,
  orders.ORDER_CHANGE_PREFERRED_CARD_FAILURE,
] as const;

function* doOrderChangePreferredCard(change: Change): SagaGenerator<void> {
  const { orderId, cardParams, isNewCard, isPayingWithApplePay } = change;
  if (isPayingWithApplePay) return yield* changeToApplePay(change);
  if (isNewCard) {
    const card = yield* doOrderChangePreferredCardNewCard(change);
    if (card) yield* changeToSaved(orderId, card.token);
    return;
  }
  const token =
    ('token' in cardParams && cardParams.token) || (yield* select(getBankAccountSelectedId));
  if (token) yield* changeToSaved(orderId, String(token));
  else yield* put(orders.orderPaymentFlowFailure(undefined, true));
}

function* changeToApplePay({ orderId, paymentSchedules }: Change): SagaGenerator<void> {
  const { paymentSourceId, error, userCancelled } = yield* askApplePay(orderId, {
    paymentType: 'ORDER_PAYMENT_CHANGE',
    paymentSchedules,
  });
  if (paymentSourceId) {
    const call = api.doOrderChangePreferredCardWithApplePay;
    yield* sendChange(request(call, answers, orderId, paymentSourceId), orderId);
  } else if (userCancelled) {
    yield* put(orders.orderPaymentFlowFailure(error, true));
  } else {
    yield* failOrderPaymentMethodChange(orders.orderPaymentFlowFailure(error, false), true);
  }
}

/** To a saved card or a linked bank account. */
const changeToSaved = (orderId: string, token: string) =>
  sendChange(request(api.doOrderChangePreferredCard, answers, orderId, token), orderId, token);

/** Without a token it is Apple Pay, whose token only the service knows. */
function* sendChange(change: ChangeRequest, orderId: string, token?: string) {
  const methodOf = (state: StoreState) => getOrderItemById(orderId)(state)?.orderPayment;
  const before = (yield* select(methodOf))?.token;
  const { outcome, error, here } = yield* errand(change, {
    readAnew: () => orders.reloadOrderPaymentSchedules(orderId),
    failure: () => t('orders.reducer.ORDER_CHANGE_PREFERRED_CARD_FAILURE.defaultError'),
    isMade(state) {
      const method = methodOf(state);
      if (token) return method?.token === token;
      return method?.method === 'APPLE_PAY' && method.token !== before;
    },
  });
  if (outcome !== 'done') {
    const [, type] = answers;
    yield* put(
      orders.orderPaymentFlowFailure(error && { type, error }, !error || !here.isInFront()),
    );
    if (error) yield* logChange('Failure', !token);
    return;
  }
  // Not yet said where only the new reading told of it.
  yield* put({ type: orders.ORDER_CHANGE_PREFERRED_CARD_SUCCESS });
  leaveFor(orderId, 'orderChangePreferredCardNew');
  leaveFor(orderId, 'orderChangePreferredCard');
  yield* put(
    (yield* select(getOrderRedesignV1Enabled))
      ? showToast(t('orders.toast.cardChangedRedesign'), 7000, false, 'SUCCESS')
      : showToast(t('orders.toast.cardChanged')),
  );
  yield* logChange('Success', !token);
}

/** Saves the card. Gives nothing when that has failed and is reported, or the bank's challenge is open. */
function* doOrderChangePreferredCardNewCard({
  cardParams,
  ...change
}: Change): SagaGenerator<Card | undefined> {
  const needsCheck = yield* select(needsThreeDSCheck);
  if (!(yield* validateOrderPaymentCard(cardParams))) {
    yield* put(orders.orderPaymentFlowFailure(undefined, true));
    return undefined;
  }

  const tokenised = yield* askToTokenise(cardParams, !needsCheck);
  if (tokenised.type === cards.TOKENIZE_CARD_FAILURE) {
    const type = orders.ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE;
    yield* failOrderPaymentMethodChange({ type });
    return undefined;
  }
  if (!needsCheck) return yield* announceCard(tokenised.data as Card);

  const { traceId } = tokenised.tokeniseCardResult as { traceId: string };
  const { outcome } = yield* startThreeDSCheck('ORDER_CHANGE_PREFERRED_CARD', {
    traceId,
    originalAction: change,
    workflow: 'BILLING',
  });
  if (outcome === 'failed') {
    yield* failOrderPaymentMethodChange({ type: threeDS.THREEDS_INIT_REQUEST_FAILURE });
  }
  if (outcome !== 'passed') return undefined;
  const card = yield* doCompleteCardAdd(traceId);
  if (!card) yield* failOrderPaymentMethodChange({ type: cards.COMPLETE_CARD_ADD_FAILURE });
  return card;
}

function* doCompleteCardAdd(traceId: string): SagaGenerator<Card | undefined> {
  const card = yield* completeCardAdd(traceId);
  if (card) {
    yield* put(cards.cardSaved(card, traceId));
    yield* announceCard(card);
  }
  ProductAnalytics.logEventWithProps('New Card Added 3DS Passed', { cardAdd: Boolean(card) });
  return card;
}

function* announceCard(card: Card): SagaGenerator<Card> {
  yield* put(cards.resetNewCard());
  yield* put({ type: cards.ADD_CARD_SUCCESS, data: card });
  return card;
}

function* doOrderChangePreferredCardUserComplete3DS(completion: Completion) {
  const { traceId, originalAction: change } = completion;
  const { outcome } = yield* finishThreeDSCheck(completion);
  if (outcome === 'passed' && change) {
    // A card that can't be saved has put up its own text.
    const card = yield* doCompleteCardAdd(traceId);
    if (card) yield* changeToSaved(change.orderId, card.token);
  } else {
    yield* failOrderPaymentMethodChange({ type: threeDS.THREEDS_FINALISE_REQUEST_FAILURE });
    if (outcome === 'passed') ProductAnalytics.logEvent('Viewed 3DS verification Failed');
  }
  closeChallenge();
}

function* failOrderPaymentMethodChange(failure: Action<string>, isApplePay = false) {
  yield* put(failure);
  yield* logChange('Failure', isApplePay);
}

function* logChange(status: 'Success' | 'Failure', isApplePay: boolean) {
  const isRedesign = yield* select(getOrderRedesignV1Enabled);
  ProductAnalytics.logEventWithProps(eventName('Order Change Payment', isRedesign), {
    paymentMethod: isApplePay ? 'APPLE_PAY' : 'CREDIT_CARD',
    status,
  });
}

export const watchOrderChangePreferredCard = guarded(
  takeLeading,
  orders.ORDER_CHANGE_PREFERRED_CARD_REQUEST,
  untilSignOut(doOrderChangePreferredCard),
);

export const watchOrderChangePreferredCardUserComplete3DS = guarded(
  takeLeading,
  orders.ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS,
  untilSignOut(doOrderChangePreferredCardUserComplete3DS),
);
