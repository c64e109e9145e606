/*
 * Decides where adding a payment method leads. The first saga opens either the sheet with both
 * methods or the card form that fits the current route. The second runs when a bank account was
 * chosen: it waits until eligibility is settled, then starts linking or shows why it can't.
 */
import { all, fork, put, select, take, takeLeading } from 'typed-redux-saga';
import { getActiveRouteName } from '../../../base/navigation/activeRoute';
import { fromHere } from '../../../base/navigation/fromHere';
import { moveNow } from '../../../base/navigation/moveNow';
import { plain } from '../../../base/navigation/navigationActions';
import { ask } from '../../../base/workflows/ask';
import { guarded } from '../../../base/workflows/guarded';
import { untilSignOut } from '../../../base/workflows/untilSignOut';
import { getAchAddBankEnabled } from '../../../services/flags/store/selectors';
import { IsLoading } from '../../../services/loading/isLoading';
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
import * as bank from '../store/actions';
import { getBankAccountEligibility, getHasBankAccountError } from '../store/selectors';

function* addPaymentMethod() {
  const list = getActiveRouteName();
  const form = getAddCardRouteFromRouteName(list);
  // The sheet needs all three: the default card form, a card already stored and the bank flag on.
  // Otherwise the form opens directly, with the route to go back to.
  const hasChoice =
    form === defaultAddCardRoute &&
    (yield* select(hasCards)) &&
    (yield* select(getAchAddBankEnabled));
  if (hasChoice) moveNow(plain('selectPaymentMethodBottomSheet'));
  else moveNow(plain(form, { backRouteName: getBackRouteName(list) }));
}

function* addBankAccount() {
  const here = fromHere();
  yield* untilJudged();
  // The answer may have taken a while, and whoever has left in the meantime isn't pulled to
  // another screen.
  if (!here.isInFront()) return;
  // The error is asked before ineligibility is assumed: a failure also clears the eligibility,
  // which would otherwise read as a refusal by the service.
  if (yield* select(getBankAccountEligibility)) yield* put(bank.handlePlaidStart());
  else if (yield* select(getHasBankAccountError)) moveNow(plain('bankAccountErrorAddBank'));
  else moveNow(plain('bankAccountErrorEligibility'));
}

/** Only the service says who can't add an account: a new answer may be on its way, or none have come yet. */
function* untilJudged() {
  if (yield* select(getBankAccountEligibility)) return;
  if (!(yield* select(getAchAddBankEnabled))) return; // nobody would answer
  const answers = [
    bank.GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS,
    bank.GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE,
  ];
  // False is an answer and isn't asked for again; only undefined means that none is stored.
  const isUnknown = (yield* select(getBankAccountEligibility)) === undefined;
  // A request already on its way is waited for, not repeated, and either answer ends the wait.
  // With an error stored nothing is asked, and the caller shows that error.
  if (yield* select(IsLoading, bank.GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST)) yield* take(answers);
  else if (isUnknown && !(yield* select(getHasBankAccountError)))
    yield* ask(bank.getBankAccountEligibility(), answers);
}

export function* paymentMethodNavigationRootSaga(): Generator {
  yield* all([
    fork(guarded(takeLeading, NAVIGATE_TO_PAYMENT_METHOD, addPaymentMethod)),
    fork(guarded(takeLeading, NAVIGATE_TO_BANK_ACCOUNT, untilSignOut(addBankAccount))),
  ]);
}
