import { put, takeLeading } from 'typed-redux-saga';
import { forceLocal, isDev } from '../../base/buildSwitches';
import { fromHere } from '../../base/navigation/fromHere';
import { moveNow } from '../../base/navigation/moveNow';
import { navigateToShop, navigateToTolvenarCard } from '../../base/navigation/navigationActions';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { tellInTab } from '../../instore/tellInTab';
import {
  doInitiateIDVerificationRequest,
  doVerifyTolvenarCardSMSCodeRequest,
} from '../../services/api/inStore';
import { request } from '../../services/requestActions';
import { answerTo } from '../../services/workflows/answerTo';
import {
  addedToWallet,
  addTolvenarCardToWallet,
  ID_VERIFICATION_FAILURE,
  ID_VERIFICATION_REQUEST,
  ID_VERIFICATION_SUCCESS,
  VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE,
  VERIFY_TOLVENAR_CARD_SMS_CODE_REQUEST,
  VERIFY_TOLVENAR_CARD_SMS_CODE_SUCCESS,
  type verifyTolvenarCardSMSCode,
} from '../store/actions';
import { failureToast } from './failureToast';
import { statusOf } from './statusOf';

function* doIDVerification() {
  const here = fromHere();
  const answer = yield* answerTo(
    request(doInitiateIDVerificationRequest, [ID_VERIFICATION_SUCCESS, ID_VERIFICATION_FAILURE]),
  );
  if (answer.isSuccess) {
    here.leadOn('tolvenarCardSMSVerification');
    return;
  }
  const texts = statusOf(answer) === 429 ? 'sagas.doIDVerification' : 'error';
  const toShop = () => moveNow(navigateToShop());
  yield* tellInTab(
    failureToast(`${texts}.text`, `${texts}.label`, toShop),
    ID_VERIFICATION_SUCCESS,
  );
}

/** No wallet opens over what the consumer has gone to meanwhile: the card's tab offers it again. */
function* doVerifyTolvenarCardSMSCode({ code }: ReturnType<typeof verifyTolvenarCardSMSCode>) {
  const here = fromHere();
  const { isSuccess } = yield* answerTo(
    request(
      doVerifyTolvenarCardSMSCodeRequest,
      [VERIFY_TOLVENAR_CARD_SMS_CODE_SUCCESS, VERIFY_TOLVENAR_CARD_SMS_CODE_FAILURE],
      code,
    ),
  );
  if (!isSuccess) return;
  if (!here.isInFront()) {
    here.goBack(); // the code is used up
    return;
  }
  if (isDev && forceLocal) {
    yield* put(addedToWallet({ isCardAddedToWatch: false }));
    return;
  }
  yield* put(addTolvenarCardToWallet());
  here.move(navigateToTolvenarCard());
}

export const watchIDVerification = guarded(
  takeLeading,
  ID_VERIFICATION_REQUEST,
  untilSignOut(doIDVerification),
);

export const watchVerifyTolvenarCardSMSCode = guarded(
  takeLeading,
  VERIFY_TOLVENAR_CARD_SMS_CODE_REQUEST,
  untilSignOut(doVerifyTolvenarCardSMSCode),
);
