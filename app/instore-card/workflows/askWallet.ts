import { call, put, select, takeLatest } from 'typed-redux-saga';
import { frontTab } from '../../base/navigation/frontTab';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { APP_DID_ENTER_FOREGROUND } from '../../services/device/store/actions';
import {
  RETURN_TO_TOLVENAR_CARD,
  updateTolvenarCardAddedToWallet,
  updateTolvenarCardAddedToWatch,
} from '../store/actions';
import type { TolvenarCardDetails } from '../store/records';
import { getWalletTokens } from '../store/selectors';
import { IsCardAddedToWallet, IsCardAddedToWatch } from '../wallet/walletBridge';

/** The wallet alone knows whether it still holds the card. */
export function* askWallet(card?: Pick<TolvenarCardDetails, 'walletTokens'>) {
  const isInWallet = yield* call(IsCardAddedToWallet, card);
  const isOnWatch = yield* call(IsCardAddedToWatch, card);
  yield* put(updateTolvenarCardAddedToWallet(isInWallet));
  yield* put(updateTolvenarCardAddedToWatch(isOnWatch));
}

function* askOnReturn() {
  const walletTokens = yield* select(getWalletTokens);
  if (walletTokens && frontTab() === 'walletTab') yield* askWallet({ walletTokens });
}

export const watchReturnToTolvenarCard = guarded(
  takeLatest,
  [RETURN_TO_TOLVENAR_CARD, APP_DID_ENTER_FOREGROUND],
  untilSignOut(askOnReturn),
);
