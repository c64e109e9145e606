import { select, takeLeading } from 'typed-redux-saga';
import { NavigationService } from '../../base/navigation/NavigationService';
import { guarded } from '../../base/workflows/guarded';
import { getIsAuthenticated } from '../../login/store/selectors';
import { CREATE_TOLVENAR_CARD_FAILURE, TOLVENAR_CARD_PIN_SETUP_FAILURE } from '../store/actions';

export function* showTryAgainError() {
  if (yield* select(getIsAuthenticated)) NavigationService.navigate('tolvenarCardTryAgainError');
}

export const watchTryAgainErrors = guarded(
  takeLeading,
  [CREATE_TOLVENAR_CARD_FAILURE, TOLVENAR_CARD_PIN_SETUP_FAILURE],
  showTryAgainError,
);
