import { all, fork, put, select, takeLeading } from 'typed-redux-saga';
import { getActiveRouteName } from '../../../base/navigation/activeRoute';
import { moveNow } from '../../../base/navigation/moveNow';
import { plain } from '../../../base/navigation/navigationActions';
import { guarded } from '../../../base/workflows/guarded';
import { getAchAddBankEnabled } from '../../../services/flags/store/selectors';
import {
  defaultAddCardRoute,
  getAddCardRouteFromRouteName,
  getBackRouteName,
} from '../../addCardRoutes';
import {
  NAVIGATE_TO_BANK_ACCOUNT,
  NAVIGATE_TO_PAYMENT_METHOD,
} from '../../store/paymentMethodNavigationActions';
import { hasCards } from '../../store/selectors';
import { handlePlaidStart } from '../store/actions';
import { getBankAccountEligibility, getHasBankAccountError } from '../store/selectors';

function* addPaymentMethod() {
  const list = getActiveRouteName();
  const form = getAddCardRouteFromRouteName(list);
  const hasChoice =
    form === defaultAddCardRoute &&
    (yield* select(hasCards)) &&
    (yield* select(getAchAddBankEnabled));
  if (hasChoice) moveNow(plain('selectPaymentMethodBottomSheet'));
  else moveNow(plain(form, { backRouteName: getBackRouteName(list) }));
}

function* addBankAccount() {
  if (yield* select(getBankAccountEligibility)) yield* put(handlePlaidStart());
  else if (yield* select(getHasBankAccountError)) moveNow(plain('bankAccountErrorAddBank'));
  else moveNow(plain('bankAccountErrorEligibility'));
}

export function* paymentMethodNavigationRootSaga(): Generator {
  yield* all([
    fork(guarded(takeLeading, NAVIGATE_TO_PAYMENT_METHOD, addPaymentMethod)),
    fork(guarded(takeLeading, NAVIGATE_TO_BANK_ACCOUNT, addBankAccount)),
  ]);
}
