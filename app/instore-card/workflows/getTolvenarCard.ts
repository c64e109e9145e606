/*
 * Answers requests for the card, from the cache where it can and otherwise from the service, and
 * then tells the store what the phone's wallet holds. The exported watcher takes requests out of a
 * channel and runs one to its end before it takes the next. Whoever waits for an answer can rely
 * on the order: first the outcome, then the update about the wallet. Failures other than 404 don't
 * count as proof that the card is gone.
 */
import type { Action } from 'redux';
import { buffers } from 'redux-saga';
import { actionChannel, call, flush, put, select, take } from 'typed-redux-saga';
import { fakeTolvenarCardAdded } from '../../base/buildSwitches';
import { moveNow } from '../../base/navigation/moveNow';
import { navigateToTolvenarCard } from '../../base/navigation/navigationActions';
import { isAndroid } from '../../base/platformHelpers';
import { clearError } from '../../base/workflows/clearError';
import { dispatch } from '../../base/workflows/dispatch';
import { guard } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { tellInTab } from '../../instore/tellInTab';
import { getIsAuthenticated } from '../../login/store/selectors';
import { doGetTolvenarCardRequest } from '../../services/api/inStore';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import {
  CLEAR_ERROR,
  GET_TOLVENAR_CARD_FAILURE,
  GET_TOLVENAR_CARD_REQUEST,
  GET_TOLVENAR_CARD_SUCCESS,
  type getTolvenarCard,
  updateTolvenarCardAddedToWallet,
  updateTolvenarCardAddedToWatch,
} from '../store/actions';
import { getIsTolvenarCardAddedToWallet, getWalletTokens } from '../store/selectors';
import { IsCardAddedToWallet, IsCardAddedToWatch } from '../wallet/walletBridge';
import { askWallet } from './askWallet';
import { cacheCard, readCardCache } from './cardCache';
import { failureToast } from './failureToast';
import { statusOf } from './statusOf';

type Get = ReturnType<typeof getTolvenarCard>;

const outcomes = [GET_TOLVENAR_CARD_SUCCESS, GET_TOLVENAR_CARD_FAILURE] as const;

/** Every outcome is followed by the news whether the card is in the wallet. */
function* doGetTolvenarCard({ showErrorOnFailure }: Get) {
  // A cached answer has already put its own outcome and updates, so going on would put a second
  // set.
  if (yield* answerFromCache()) return;

  yield* put({ type: CLEAR_ERROR });
  const answer = yield* answerTo(request(doGetTolvenarCardRequest, outcomes));
  if (fakeTolvenarCardAdded) {
    yield* cacheCard(answer.data);
    yield* put(updateTolvenarCardAddedToWallet(true));
  } else if (answer.isSuccess) {
    yield* askWallet(answer.data);
    yield* cacheCard(answer.data);
  } else {
    const isMissing = statusOf(answer) === 404;
    const walletTokens = yield* select(getWalletTokens);
    // With 404 there are no details to ask with. With 503, say, the tokens in the store still let
    // the wallet decide.
    if (isMissing) yield* askWallet();
    else if (walletTokens) yield* askWallet({ walletTokens });
    // Just added, the card can't be asked for before the service names its tokens: what is known stays.
    else yield* put(updateTolvenarCardAddedToWallet(yield* select(getIsTolvenarCardAddedToWallet)));
    if (showErrorOnFailure) yield* tellInTab(isMissing ? noCardToast() : laterToast());
  }
}

/** The cache counts only while the phone holds the card. */
function* answerFromCache() {
  const card = yield* readCardCache();
  if (!card) return false;
  const isInWallet = yield* call(IsCardAddedToWallet, card);
  const isOnWatch = yield* call(IsCardAddedToWatch, card);
  // Leaves before anything is put, so that the service's answer remains the one outcome of this
  // request.
  if (!fakeTolvenarCardAdded && !isInWallet && !isOnWatch) return false;
  // The outcome must come before the wallet update: the tab's loader takes them in this order and
  // would wait forever for an update that came first.
  yield* put({ type: GET_TOLVENAR_CARD_SUCCESS, data: card });
  yield* put(updateTolvenarCardAddedToWallet(isInWallet));
  yield* put(updateTolvenarCardAddedToWatch(isOnWatch));
  return true;
}

const noCardToast = () =>
  failureToast(
    `notFoundError.message.${isAndroid ? 'android' : 'ios'}`,
    'notFoundError.label',
    () => {
      dispatch(clearError());
      moveNow(navigateToTolvenarCard());
    },
  );

const laterToast = () => failureToast('error.text', 'error.label', () => dispatch(clearError()));

/** One at a time. Who asks before the outcome shares it; who asks after it is served next. */
export function* watchGetTolvenarCard(): Generator {
  // The buffer keeps just the newest action. During a run, REQUEST then SUCCESS leaves SUCCESS,
  // which is skipped below, as that asker has its outcome. SUCCESS then REQUEST leaves REQUEST,
  // which is served next.
  const heard = yield* actionChannel<Action>(
    [GET_TOLVENAR_CARD_REQUEST, ...outcomes],
    buffers.sliding(1),
  );
  for (;;) {
    const action = yield* take(heard);
    if (action.type !== GET_TOLVENAR_CARD_REQUEST) continue;
    // A blocking call, as a fork would let two requests run side by side.
    yield* call(guard(untilSignOut(doGetTolvenarCard)), action as Get);
    // Drops what was asked before the sign-out, which would otherwise be served later.
    if (!(yield* select(getIsAuthenticated))) yield* flush(heard);
  }
}
