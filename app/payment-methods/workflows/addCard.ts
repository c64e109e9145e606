import type { Action } from 'redux';
import { put, type SagaGenerator, select, takeLeading } from 'typed-redux-saga';
import { getActiveRouteName } from '../../base/navigation/activeRoute';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { ask } from '../../base/workflows/ask';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { showOutcome } from '../../ui/toast/store/actions';
import { askToTokenise } from '../askToTokenise';
import { completeCardAdd } from '../completeCardAdd';
import * as cards from '../store/actions';
import type { NewCard, ThreeDSContinuation } from '../store/records';
import { getErrorMessage, getFailureMessage, hasCardList } from '../store/selectors';
import {
  closeChallenge,
  finishThreeDSCheck,
  needsThreeDSCheck,
  startThreeDSCheck,
} from '../threeDSCheck';
import { watchCheckEnd } from '../watchCheckEnd';

type Addition = ReturnType<typeof cards.paymentAddCard>;

function* doPaymentAddCard(addition: Addition): SagaGenerator<void> {
  const here = fromHere();
  const context = getActiveRouteName();
  if (!(yield* saveCard(addition, here))) {
    if (!here.isInFront()) yield* tellWhoHasLeft();
    return;
  }
  addition.callback?.();
  yield* put(cards.resetNewCard(lastDigitsOf(addition.cardParams)));
  logAddition(addition.cardParams, context);
}

/** False when it failed, and when it goes on after the bank's challenge. */
function* saveCard(
  { cardParams, originPath, callback }: Addition,
  here: Here,
): SagaGenerator<boolean> {
  const needsCheck = yield* select(needsThreeDSCheck);
  // Should the last answer get lost, the new card is the one that was not among them.
  if (!(yield* select(hasCardList))) yield* put(cards.listCards());

  const verdict = yield* ask(cards.cardClientSideValidation(cardParams), [
    cards.CARD_CLIENT_SIDE_VALIDATION_SUCCESS,
    cards.CARD_CLIENT_SIDE_VALIDATION_FAILURE,
  ]);
  if (verdict.type === cards.CARD_CLIENT_SIDE_VALIDATION_FAILURE) return false;

  const tokenised = yield* askToTokenise(cardParams, !needsCheck);
  if (tokenised.type === cards.TOKENIZE_CARD_FAILURE) return false;
  if (!needsCheck) return true;

  const { traceId } = tokenised.tokeniseCardResult as { traceId: string };
  const continuation = {
    traceId,
    originalAction: cardParams,
    callback,
    workflow: 'BILLING',
  } as const;
  const { outcome } = yield* startThreeDSCheck(originPath, continuation, here);
  if (outcome !== 'passed') return false;
  const { card } = yield* completeCardAdd(traceId, cardParams);
  if (card) yield* put(cards.cardSaved(card, traceId));
  return card !== undefined;
}

/** What the form would show is said by a toast, and shown in no other form. */
function* tellWhoHasLeft(): SagaGenerator<void> {
  const text = (yield* select(getFailureMessage)) ?? (yield* select(getErrorMessage));
  if (!text) return;
  yield* put(cards.cardFailureTold());
  yield* put(showOutcome(text, 'FAILURE'));
}

export function* doPaymentAddCardUserComplete3DS(
  action: Action<string> & ThreeDSContinuation<NewCard>,
): SagaGenerator<void> {
  const { traceId, originalAction, callback } = action;
  const context = getActiveRouteName();
  const { outcome, hasLeft } = yield* finishThreeDSCheck(action);
  if (outcome === 'failed') {
    if (hasLeft) yield* tellWhoHasLeft();
    return;
  }

  const { card } = yield* completeCardAdd(traceId, originalAction);
  // First: the sign-up opens its next screen as soon as it hears of the card.
  closeChallenge(traceId);
  if (card) {
    yield* put(cards.cardSaved(card, traceId));
    yield* put(cards.resetNewCard(lastDigitsOf(originalAction)));
    callback?.();
  }
  ProductAnalytics.logEventWithProps('New Card Added 3DS Passed', { cardAdd: Boolean(card) });
  if (card) logAddition(originalAction, context);
}

const lastDigitsOf = ({ cardNumber }: NewCard) => cardNumber?.slice(-4);

const logAddition = ({ usedOCR }: NewCard, context: string | null) =>
  ProductAnalytics.logEventWithProps('Added Payment Method', {
    method: usedOCR ? 'scan' : 'manual',
    context,
  });

export const watchAddCard = guarded(
  takeLeading,
  cards.PAYMENT_ADD_CARD_REQUESTED,
  untilSignOut(doPaymentAddCard),
);

export const challengeEndWatchers = [
  cards.PROFILE_USER_COMPLETE_3DS,
  cards.REGISTRATION_USER_COMPLETE_3DS,
].map((type) => watchCheckEnd(type, doPaymentAddCardUserComplete3DS));
