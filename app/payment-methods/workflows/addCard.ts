import type { Action } from 'redux';
import { put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { getActiveRouteName } from '../../base/navigation/activeRoute';
import { NavigationService } from '../../base/navigation/NavigationService';
import { ask } from '../../base/workflows/ask';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { askToTokenise } from '../askToTokenise';
import { completeCardAdd } from '../completeCardAdd';
import * as cards from '../store/actions';
import type { NewCard, ThreeDSContinuation } from '../store/records';
import {
  closeChallenge,
  finishThreeDSCheck,
  needsThreeDSCheck,
  startThreeDSCheck,
} from '../threeDSCheck';

function* doPaymentAddCard({
  cardParams,
  originPath,
  callback,
}: ReturnType<typeof cards.paymentAddCard>): SagaGenerator<void> {
  const context = getActiveRouteName(NavigationService.state());
  const needsCheck = yield* select(needsThreeDSCheck);

  const verdict = yield* ask(cards.cardClientSideValidation(cardParams), [
    cards.CARD_CLIENT_SIDE_VALIDATION_SUCCESS,
    cards.CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  ]);
  if (verdict.type === cards.CARD_CLIENT_SIDE_VALIDATION_FAILURE) return;

  const tokenised = yield* askToTokenise(cardParams, !needsCheck);
  if (tokenised.type === cards.TOKENIZE_CARD_FAILURE) return;

  if (needsCheck) {
    const { traceId } = tokenised.tokeniseCardResult as { traceId: string };
    const { outcome } = yield* startThreeDSCheck(originPath, {
      traceId,
      originalAction: cardParams,
      callback,
      workflow: 'BILLING',
    });
    if (outcome !== 'passed') return;
    const card = yield* completeCardAdd(traceId);
    if (!card) return;
    yield* put(cards.cardSaved(card, traceId));
  }

  callback?.();
  yield* put(cards.resetNewCard());
  logAddition(cardParams, context);
}

export function* doPaymentAddCardUserComplete3DS(
  action: Action<string> & ThreeDSContinuation<NewCard>,
): SagaGenerator<void> {
  const { traceId, originalAction, callback } = action;
  const context = getActiveRouteName(NavigationService.state());
  const { outcome } = yield* finishThreeDSCheck(action);
  if (outcome === 'failed') return;

  const card = yield* completeCardAdd(traceId);
  // First: the sign-up opens its next screen as soon as it hears of the card.
  closeChallenge();
  if (card) {
    yield* put(cards.cardSaved(card, traceId));
    yield* put(cards.resetNewCard());
    callback?.();
  }
  ProductAnalytics.logEventWithProps('New Card Added 3DS Passed', { cardAdd: Boolean(card) });
  if (card) logAddition(originalAction, context);
}

const logAddition = ({ usedOCR }: NewCard, context: string | null) =>
  ProductAnalytics.logEventWithProps('Added Payment Method', {
    method: usedOCR ? 'scan' : 'manual',
    context,
  });

export const watchAddCard = guarded(
  takeLatest,
  cards.PAYMENT_ADD_CARD_REQUESTED,
  untilSignOut(doPaymentAddCard),
);

export const challengeEndWatchers = [
  cards.PROFILE_USER_COMPLETE_3DS,
  cards.REGISTRATION_USER_COMPLETE_3DS,
].map((type) => guarded(takeLatest, type, untilSignOut(doPaymentAddCardUserComplete3DS)));
