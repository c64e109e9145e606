import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { HAS_LAUNCHED_BEFORE, LAST_USER_MOBILE } from '../../base/constants/storageKeys';
import { POST_AUTH_FAILED, postAuthFlow } from '../../base/launch/actions';
import { moveNow } from '../../base/navigation/moveNow';
import {
  navigate,
  plain,
  resetToAppLoad,
  resetToLaunch,
  resetToPinLogin,
  showOnboardingModel,
} from '../../base/navigation/navigationActions';
import { screenInFront } from '../../base/navigation/screenInFront';
import { ask } from '../../base/workflows/ask';
import { t } from '../../i18n/translator';
import { errorText } from '../../platform/errorText';
import { dismissKeyboard } from '../../platform/keyboard';
import { getItem } from '../../platform/storage';
import { getCountryCode, getRegion } from '../../profile/store/consumerSelectors';
import { checkForPartialRegistration } from '../../register/checkForPartialRegistration';
import { userMobileSet, verifyRequired } from '../../register/store/actions';
import { getIsOffline } from '../../services/device/store/selectors';
import { untilConnected } from '../../services/device/workflows/untilConnected';
import { remember } from '../../services/deviceMemory';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { recordFatalError } from '../../services/reporting/errors';
import { CredentialStore } from '../credentials/CredentialStore';
import { wrongPins } from '../credentials/wrongPins';
import {
  DEVICE_LOGIN_SUCCESS,
  NO_STORED_CREDENTIAL,
  RESET_AUTH_ERROR,
  TOUCH_ID_LOGIN_CANCEL,
  TOUCH_ID_LOGIN_FAILURE,
  TOUCH_ID_LOGIN_SUCCESS,
  touchIDLogin,
} from '../store/actions';
import { getIsTouchIDEnabled, getShowPinOnLaunch } from '../store/selectors';
import { loadFlagsOfNobody, loadStoredLoginState } from './loadStoredLoginState';
import { startSession } from './startSession';

/** Decides at the start of the app where the consumer goes. */
export function* launchFlow(): SagaGenerator<void> {
  try {
    yield* loadStoredLoginState();
    yield* call(wrongPins.load);
    const isSigningUp = yield* checkForPartialRegistration();
    const credential = yield* call(CredentialStore.getDeviceCredential);
    if (!credential) yield* call(CredentialStore.deleteUselessCredential);
    const isOffline = yield* select(getIsOffline);
    if (credential && !isOffline) yield* comeBack(credential);
    else if (isSigningUp && !credential) yield* goOnWithSignUp();
    else yield* askUntilConnected();
  } catch (error) {
    recordFatalError(new Error(`LAUNCH FLOW ERROR: ${errorText(error)}`, { cause: error }));
    yield* put({ type: POST_AUTH_FAILED, errorMessage: t('defaultError.defaultErrorMessage') });
    moveNow(plain('launch'));
  }
}

function* goOnWithSignUp() {
  yield* loadFlagsOfNobody(yield* select(getRegion), yield* select(getCountryCode));
  if (yield* select(getRegistrationRedesignV1Enabled)) {
    yield* put(userMobileSet(yield* call(getItem, LAST_USER_MOBILE)));
    moveNow(
      navigate('register', { isLaunchVerification: true, registrationRedesignEnabled: true }),
    );
  }
  yield* put(verifyRequired());
}

/** When the device login fails, the sign-out that follows leads to the launch screen. */
function* comeBack(credential: string) {
  const outcome = yield* startSession(credential, 'launch');
  if (outcome.type === DEVICE_LOGIN_SUCCESS) yield* put(postAuthFlow());
  else if (outcome.type === NO_STORED_CREDENTIAL)
    yield* askUntilConnected(yield* select(whyUntried));
}

/** Why the stored credential opened nothing. That there is no connection the screens know by themselves. */
const whyUntried = (state: StoreState) =>
  getIsOffline(state) ? undefined : t('launch.postAuthFailed');

/** Whose credential only lacks a connection need not log in, should they still stand where they started. */
function* askUntilConnected(failure?: string): SagaGenerator<void> {
  yield* askForLogin(failure);
  if (!(yield* select(getIsOffline))) return;
  yield* untilConnected();
  if (screenInFront() !== 'launchRoot') return;
  const credential = yield* call(CredentialStore.getDeviceCredential);
  if (!credential) return;
  moveNow(resetToAppLoad());
  yield* comeBack(credential);
}

function* askForLogin(failure?: string) {
  yield* put({ type: NO_STORED_CREDENTIAL, errorMessage: failure });
  if (!(yield* call(getItem, HAS_LAUNCHED_BEFORE))) {
    dismissKeyboard();
    moveNow(showOnboardingModel());
    remember(HAS_LAUNCHED_BEFORE, 'true');
  } else if (yield* select(getIsTouchIDEnabled)) {
    yield* askForFingerprint();
  } else {
    const asksForPin = yield* select(getShowPinOnLaunch);
    moveNow(asksForPin ? resetToPinLogin({ heading: failure }) : resetToLaunch());
  }
}

function* askForFingerprint() {
  const { type, isUnanswered } = yield* ask(touchIDLogin(), [
    TOUCH_ID_LOGIN_SUCCESS,
    TOUCH_ID_LOGIN_FAILURE,
    TOUCH_ID_LOGIN_CANCEL,
  ]);
  // Nobody asked for it, so nobody needs to read that it failed, unless their finger was the right one.
  if (type === TOUCH_ID_LOGIN_FAILURE && !isUnanswered) yield* put({ type: RESET_AUTH_ERROR });
}
