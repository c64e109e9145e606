import { call, put, select, takeLeading } from 'typed-redux-saga';
import { NavigationService } from '../../base/navigation/NavigationService';
import { navigateToShop } from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { getIsTolvenarCardUpgradeEnabled } from '../../services/flags/store/selectors';
import {
  ADD_TOLVENAR_CARD_TO_WALLET_FAILURE,
  ADD_TOLVENAR_CARD_TO_WALLET_SUCCESS,
  type addedToWallet,
  type notAddedToWallet,
} from '../store/actions';
import { HasDeactivatedTolvenarCard } from '../wallet/walletBridge';
import { removeCardCache } from './cardCache';
import { failureToast } from './failureToast';

function* doAddTolvenarCardToWalletSuccess({
  isCardAddedToWatch,
}: ReturnType<typeof addedToWallet>) {
  yield* removeCardCache();
  const isUpgrade =
    (yield* select(getIsTolvenarCardUpgradeEnabled)) && (yield* call(HasDeactivatedTolvenarCard));
  NavigationService.navigate(
    isUpgrade ? 'tolvenarCardUpgradeCompletedModal' : 'tolvenarCardAddCardSuccessModal',
    { isCardAddedToWatch, onClose: () => NavigationService.navigate('tolvenarCardAvailableStack') },
  );
}

function* doAddTolvenarCardToWalletFailure({ message }: ReturnType<typeof notAddedToWallet>) {
  if (message === 'User Cancelled') return;
  yield* removeCardCache();
  const texts = 'sagas.doAddTolvenarCardToWalletFailure';
  const toShop = () => NavigationService.dispatch(navigateToShop());
  yield* put(failureToast(`${texts}.text`, `${texts}.label`, toShop));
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
