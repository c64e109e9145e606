import { all } from 'typed-redux-saga';
import {
  watchAddTolvenarCardToWallet,
  watchGetTolvenarCardEncryptedApplePayData,
  watchGetTolvenarCardEncryptedGooglePayData,
  watchTolvenarCardApplePayData,
  watchTolvenarCardGetEncryptedPlatformDataFailure,
  watchTolvenarCardGetEncryptedPlatformDataSuccess,
} from './addToWallet';
import { watchReturnToTolvenarCard } from './askWallet';
import { watchCreateTolvenarCard } from './createTolvenarCard';
import { watchGetTolvenarCard } from './getTolvenarCard';
import { watchHideInStoreTip, watchShouldShowInStoreTip } from './inStoreToolTip';
import { watchLoadTolvenarCardTab } from './loadTolvenarCardTab';
import { watchTolvenarCardNativePINSetup } from './setNativePin';
import { watchGetPINToken, watchSetTolvenarCardPin } from './setTolvenarCardPin';
import { watchShowWalletToPayInStore } from './showWalletToPayInStore';
import { watchIDVerification, watchVerifyTolvenarCardSMSCode } from './smsCheck';
import {
  watchAddTolvenarCardToWalletFailure,
  watchAddTolvenarCardToWalletSuccess,
} from './walletOutcomes';

export function* tolvenarCardRootSaga() {
  yield* all([
    watchLoadTolvenarCardTab(),
    watchGetTolvenarCard(),
    watchReturnToTolvenarCard(),
    watchCreateTolvenarCard(),
    watchGetPINToken(),
    watchSetTolvenarCardPin(),
    watchIDVerification(),
    watchVerifyTolvenarCardSMSCode(),
    watchAddTolvenarCardToWallet(),
    watchTolvenarCardApplePayData(),
    watchGetTolvenarCardEncryptedApplePayData(),
    watchGetTolvenarCardEncryptedGooglePayData(),
    watchTolvenarCardGetEncryptedPlatformDataSuccess(),
    watchTolvenarCardGetEncryptedPlatformDataFailure(),
    watchAddTolvenarCardToWalletSuccess(),
    watchAddTolvenarCardToWalletFailure(),
    watchShowWalletToPayInStore(),
    watchTolvenarCardNativePINSetup(),
    watchShouldShowInStoreTip(),
    watchHideInStoreTip(),
  ]);
}
