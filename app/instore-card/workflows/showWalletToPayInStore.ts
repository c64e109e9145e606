import { call, select, takeLeading } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { tellInTab } from '../../instore/tellInTab';
import { SHOW_WALLET_TO_PAY_IN_STORE } from '../store/actions';
import { getLastFour } from '../store/selectors';
import { PresentTLCardForPayment } from '../wallet/walletBridge';
import { failureToast } from './failureToast';

function* doShowWalletToPayInStore() {
  try {
    yield* call(PresentTLCardForPayment, (yield* select(getLastFour)) ?? '');
  } catch {
    yield* tellInTab(failureToast('error.text', 'error.label'));
  }
}

export const watchShowWalletToPayInStore = guarded(
  takeLeading,
  SHOW_WALLET_TO_PAY_IN_STORE,
  untilSignOut(doShowWalletToPayInStore),
);
