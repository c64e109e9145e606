import { call, put, select, takeLeading } from 'typed-redux-saga';
import { moveNow } from '../../base/navigation/moveNow';
import { navigateToShop, plain } from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { tellInTab } from '../../instore/tellInTab';
import { getIsTolvenarCardUpgradeEnabled } from '../../services/flags/store/selectors';
import {
  ADD_TOLVENAR_CARD_TO_WALLET_FAILURE,
  ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS,
  type addedToWallet,
  getTolvenarCard,
  type notAddedToWallet,
} from '../store/actions';
import { HasDeactivatedTolvenarCard } from '../wallet/walletBridge';
import { removeCardCache } from './cardCache';
import { failureToast } from './failureToast';

function* doAddTolvenarCardToWalletSuccess({
  isCardAddedToWatch,
}: ReturnType<typeof addedToWallet>) {
  yield* removeCardCache();
  yield* put(getTolvenarCard(false));
  const isUpgrade =
    (yield* select(getIsTolvenarCardUpgradeEnabled)) && (yield* call(HasDeactivatedTolvenarCard));
  const news = isUpgrade ? 'tolvenarCardUpgradeCompletedModal' : 'tolvenarCardAddCardSuccessModal';
  const onClose = () => moveNow(plain('tolvenarCardAvailableStack'));
  moveNow(plain(news, { isCardAddedToWatch, onClose }));
}

function* doAddTolvenarCardToWalletFailure({ message }: ReturnType<typeof notAddedToWallet>) {
  if (message === 'User Cancelled') return;
  yield* removeCardCache();
  const texts = 'sagas.doAddTolvenarCardToWalletFailure';
  const toShop = () => moveNow(navigateToShop());
  yield* tellInTab(failureToast(`${texts}.text`, `${texts}.label`, toShop));
}

export const watchAddTolvenarCardToWalletSuccess = guarded(
  takeLeading,
  ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS,
  untilSignOut(doAddTolvenarCardToWalletSuccess),
);

export const watchAddTolvenarCardToWalletFailure = guarded(
  takeLeading,
  ADD_TOLVENAR_CARD_TO_WALLET_FAILURE,
  untilSignOut(doAddTolvenarCardToWalletFailure),
);
