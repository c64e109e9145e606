import type { Action } from 'redux';
import { put, type SagaGenerator, select } from 'typed-redux-saga';
import type { Here } from '../../base/navigation/fromHere';
import { getState } from '../../base/workflows/dispatch';
import { t } from '../../i18n/translator';
import * as orders from '../../orders/store/actions';
import { getOrderItemById } from '../../orders/store/selectors';
import { askApplePay } from '../../payment-methods/askApplePay';
import { askToTokenise } from '../../payment-methods/askToTokenise';
import { getBankAccountSelectedId } from '../../payment-methods/bank-accounts/store/selectors';
import { completeCardAdd } from '../../payment-methods/completeCardAdd';
import * as cards from '../../payment-methods/store/actions';
import type { Card, ThreeDSContinuation } from '../../payment-methods/store/records';
import { getNewCard, getShowFailureModal } from '../../payment-methods/store/selectors';
import {
  closeChallenge,
  finishThreeDSCheck,
  needsThreeDSCheck,
  startThreeDSCheck,
} from '../../payment-methods/threeDSCheck';
import { watchCheckEnd } from '../../payment-methods/watchCheckEnd';
import { eventName } from '../../services/analytics/eventName';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import * as api from '../../services/api/orders';
import type { FailureAction } from '../../services/errorHelpers';
import { getOrderRedesignV1Enabled } from '../../services/flags/store/selectors';
import { type ChangeRequest, request } from '../../services/requestActions';
import { errand } from '../../services/workflows/errand';
import { showToast } from '../../ui/toast/store/actions';
import { inTurn } from './inTurn';
import { isCheckGivenUp } from './isCheckGivenUp';
import { leaveFor } from './leaveFor';
import { endSilently, getFailureWithShop, tellFailure } from './tellFailure';
import { validateOrderPaymentCard } from './validateOrderPaymentCard';

type Change = ReturnType<typeof orders.orderChangePreferredCard>;
type Completion = Action<string> & ThreeDSContinuation<Omit<Change, 'cardParams'> | undefined>;

const answers = [
  orders.ORDER_CHANGE_PREFERRED_CARD_SUCCESS,
  orders.ORDER_CHANGE_PREFERRED_CARD_FAILURE,
] as const;

const bankPassed = orders.ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS;
const givenUp = { type: orders.ORDER_CHANGE_PREFERRED_CARD_USER_CANCEL_3DS };
const screens = ['orderChangePreferredCardNew', 'orderChangePreferredCard'] as const;

function* doOrderChangePreferredCard(change: Change, here: Here): SagaGenerator<void> {
  const { orderId, cardParams, isNewCard, isPayingWithApplePay } = change;
  if (isPayingWithApplePay) return yield* changeToApplePay(change);
  if (isNewCard) {
    const card = yield* doOrderChangePreferredCardNewCard(change, here);
    if (card) yield* changeToSaved(orderId, card.token);
    return;
  }
  const token =
    ('token' in cardParams && cardParams.token) || (yield* select(getBankAccountSelectedId));
  if (token) yield* changeToSaved(orderId, String(token));
  else yield* endSilently(orderId);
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
    yield* endSilently(orderId, error);
  } else {
    yield* failOrderPaymentMethodChange(orderId, error, true);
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
    failure: (error) => getFailureWithShop(orderId, failureOf(error))(getState()),
    isMade(state) {
      const method = methodOf(state);
      if (token) return method?.token === token;
      return method?.method === 'APPLE_PAY' && method.token !== before;
    },
    *onceMade() {
      for (const screen of screens) leaveFor(orderId, screen);
      yield* put(
        (yield* select(getOrderRedesignV1Enabled))
          ? showToast(t('orders.toast.cardChangedRedesign'), 7000, false, 'SUCCESS')
          : showToast(t('orders.toast.cardChanged')),
      );
      yield* logChange('Success', !token);
    },
  });
  if (outcome === 'done')
    yield* put({ type: orders.ORDER_CHANGE_PREFERRED_CARD_FINISHED, orderId });
  else if (error && here.isInFront()) yield* tellFailure(orderId, failureOf(error), screens);
  else yield* endSilently(orderId);
  if (error) yield* logChange('Failure', !token);
}

const failureOf = (error: unknown) => ({ type: orders.ORDER_CHANGE_PREFERRED_CARD_FAILURE, error });

/** Saves the card. Gives nothing when that has failed and is reported, or the bank's challenge is open. */
function* doOrderChangePreferredCardNewCard(
  { cardParams, ...change }: Change,
  here: Here,
): SagaGenerator<Card | undefined> {
  const needsCheck = yield* select(needsThreeDSCheck);
  if (!(yield* validateOrderPaymentCard(cardParams))) {
    yield* endSilently(change.orderId);
    return undefined;
  }

  const tokenised = yield* askToTokenise(cardParams, !needsCheck);
  if (tokenised.type === cards.TOKENIZE_CARD_FAILURE) {
    const type = orders.ORDER_CHANGE_PREFERRED_CARD_TOKENIZATION_FAILURE;
    const { resultCode, failure } = tokenised;
    yield* failToSave(change.orderId, { type, resultCode }, failure);
    return undefined;
  }
  if (!needsCheck) return yield* announceCard(tokenised.data as Card);

  const { traceId } = tokenised.tokeniseCardResult as { traceId: string };
  const continuation = { traceId, originalAction: change, workflow: 'BILLING' } as const;
  const origin = 'ORDER_CHANGE_PREFERRED_CARD';
  const { outcome, failure } = yield* startThreeDSCheck(origin, continuation, here);
  if (failure) yield* failOrderPaymentMethodChange(change.orderId, failure);
  if (outcome === 'challenged' && (yield* isCheckGivenUp(bankPassed, givenUp.type))) {
    yield* tellFailure(change.orderId, givenUp, screens);
  }
  if (outcome !== 'passed') return undefined;
  return yield* doCompleteCardAdd(change.orderId, traceId);
}

function* doCompleteCardAdd(orderId: string, traceId: string): SagaGenerator<Card | undefined> {
  const { card, failure } = yield* completeCardAdd(traceId, yield* select(getNewCard));
  if (failure) yield* failToSave(orderId, failure, failure);
  if (card) {
    yield* put(cards.cardSaved(card, traceId));
    yield* announceCard(card);
  }
  ProductAnalytics.logEventWithProps('New Card Added 3DS Passed', { cardAdd: Boolean(card) });
  return card;
}

/** A lost answer was told already, and so was a refusal to whoever has left. */
function* failToSave(orderId: string, failure: object, reported: unknown): SagaGenerator<void> {
  const { type } = (reported ?? {}) as Partial<FailureAction>;
  const isTold = type === cards.COMPLETE_CARD_ADD_FAILURE && !(yield* select(getShowFailureModal));
  if (isTold) yield* endSilently(orderId);
  else yield* failOrderPaymentMethodChange(orderId, failure);
}

function* announceCard(card: Card): SagaGenerator<Card> {
  yield* put(cards.resetNewCard(card.truncatedNumber));
  yield* put({ type: cards.ADD_CARD_SUCCESS, data: card });
  return card;
}

function* doOrderChangePreferredCardUserComplete3DS(completion: Completion) {
  const { traceId, originalAction: change } = completion;
  const { outcome, failure } = yield* finishThreeDSCheck(completion);
  if (change && outcome === 'passed') {
    const card = yield* doCompleteCardAdd(change.orderId, traceId);
    if (card) yield* changeToSaved(change.orderId, card.token);
  } else if (change) {
    yield* failOrderPaymentMethodChange(change.orderId, failure);
  } else if (outcome === 'passed') {
    ProductAnalytics.logEvent('Viewed 3DS verification Failed');
  }
  closeChallenge(traceId);
}

function* failOrderPaymentMethodChange(orderId: string, failure: unknown, isApplePay = false) {
  yield* tellFailure(orderId, failure, screens);
  yield* logChange('Failure', isApplePay);
}

function* logChange(status: 'Success' | 'Failure', isApplePay: boolean) {
  const isRedesign = yield* select(getOrderRedesignV1Enabled);
  ProductAnalytics.logEventWithProps(eventName('Order Change Payment', isRedesign), {
    paymentMethod: isApplePay ? 'APPLE_PAY' : 'CREDIT_CARD',
    status,
  });
}

export const watchOrderChangePreferredCard = inTurn(
  orders.ORDER_CHANGE_PREFERRED_CARD_REQUEST,
  ({ orderId }: Change) => orderId,
  doOrderChangePreferredCard,
);

export const watchOrderChangePreferredCardUserComplete3DS = watchCheckEnd(
  bankPassed,
  doOrderChangePreferredCardUserComplete3DS,
);
