import { put, select, takeLeading } from 'typed-redux-saga';
import { frontTab } from '../../base/navigation/frontTab';
import { NavigationService } from '../../base/navigation/NavigationService';
import { guarded } from '../../base/workflows/guarded';
import { getIsAuthenticated } from '../../login/store/selectors';
import { showToast } from '../../ui/toast/store/actions';
import { CREATE_TOLVENAR_CARD_FAILURE, TOLVENAR_CARD_PIN_SETUP_FAILURE } from '../store/actions';
import { getError } from '../store/selectors';

export function* showTryAgainError() {
  if (!(yield* select(getIsAuthenticated))) return;
  if (frontTab() === 'walletTab') {
    NavigationService.navigate('tolvenarCardTryAgainError');
    return;
  }
  const message = (yield* select(getError))?.message;
  if (message) yield* put(showToast(message, undefined, false, 'FAILURE'));
}

export const watchTryAgainErrors = guarded(
  takeLeading,
  [CREATE_TOLVENAR_CARD_FAILURE, TOLVENAR_CARD_PIN_SETUP_FAILURE],
  showTryAgainError,
);
