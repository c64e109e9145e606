import type { Action } from 'redux';
import { call, put, race, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { isOpen } from '../../base/navigation/isOpen';
import { leave } from '../../base/navigation/leave';
import { moveNow } from '../../base/navigation/moveNow';
import { plain } from '../../base/navigation/navigationActions';
import { isNavigation } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { t } from '../../i18n/translator';
import { showAlert } from '../../platform/alert';
import { errorReporter } from '../../platform/errorReporter';
import { getCountryCode, getEmail, getRegion } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { setSplashScreen } from '../../services/device/store/actions';
import { recordError } from '../../services/reporting/errors';
import { BiometricAuth } from '../credentials/BiometricAuth';
import { CredentialStore } from '../credentials/CredentialStore';
import { disablePin, disableTouchId, enablePin, enableTouchId } from '../credentials/loginCreds';
import { secondsLeft } from '../secondsLeft';
import * as auth from '../store/actions';
import { getAuthToken, getIsPinCodeEnabled } from '../store/selectors';
import { credentialCreated } from './createDeviceCredential';
import { failureMessage } from './failure';

/** Switches fingerprint or face login on, where the phone can, or off. */
function* doTouchIDToggled({
  enabled,
}: ReturnType<typeof auth.toggleTouchID>): SagaGenerator<void> {
  yield* put(setSplashScreen(false));
  try {
    if (enabled && (yield* call(isRecognised))) yield* switchTouchIDOn();
    else yield* switchTouchIDOff();
  } catch (error) {
    logTouchID('Failed', { error: failureMessage(error) });
    errorReporter.captureException(error);
  } finally {
    yield* put(setSplashScreen(true));
  }
}

async function isRecognised() {
  const { result, didUserCancel } = await BiometricAuth.isTouchIDAvailable();
  if (didUserCancel) logTouchID('Enable Biometrics - Cancelled by User');
  else if (!result) {
    logTouchID('Enable Biometrics - Biometrics Unavailable');
    const authenticationCopy = BiometricAuth.authenticationCopy();
    const text = (name: string) => t(`auth.sagas.doTouchIDToggled.${name}`, { authenticationCopy });
    showAlert(text('alertHeader'), text('alertBody'), [
      { text: text('alertButton'), style: 'cancel' },
    ]);
  }
  return result && !didUserCancel;
}

function* switchTouchIDOn() {
  const owner = yield* storeFor(enableTouchId, BiometricAuth.authenticationMethod());
  yield* put({ type: auth.TOUCH_ID_SET, touchIDEnabledFor: owner?.email ?? null });
  if (owner) logTouchID('Enable Biometrics - Success', owner);
  else logTouchID('Failed', { error: 'Credential not stored' });
}

function* switchTouchIDOff() {
  yield* call(disableTouchId);
  yield* put({ type: auth.TOUCH_ID_SET, touchIDEnabledFor: null });
  logTouchID('Disable Biometrics - Success');
}

const logTouchID = (what: string, properties?: object) =>
  ProductAnalytics.logEventWithProps(`Biometrics - Toggle - ${what}`, properties);

function* doPinCodeToggled({
  enabled,
}: ReturnType<typeof auth.togglePinCode>): SagaGenerator<void> {
  if (!enabled) {
    disablePin().catch(recordError);
    yield* put({ type: auth.PIN_CODE_SET, pinCodeEnabledFor: null });
    ProductAnalytics.logEvent('Pin code login - Toggle - Disable - Success');
    return;
  }
  moveNow(plain('pinCodeEnable'));
  const { completed } = yield* race({
    completed: take(auth.PIN_SETUP_COMPLETED),
    left: take(leavesPinSetup),
  });
  if (completed && (yield* select(getIsPinCodeEnabled))) {
    ProductAnalytics.logEvent('Pin code login - Toggle - Enable - Success');
  }
}

/** The privacy cover that comes and goes over it does not count. */
const leavesPinSetup = (action: Action<string>) => isNavigation(action) && !isOpen('pinCodeEnable');

function* doSetPinCode({ pinCode }: ReturnType<typeof auth.setPinCode>): SagaGenerator<void> {
  if (!pinCode) return;
  const owner = yield* storeFor(
    (...consumer) => enablePin(pinCode, ...consumer),
    t('auth.sagas.notStored.pin'),
  );
  yield* put({ type: auth.PIN_CODE_SET, pinCodeEnabledFor: owner?.email ?? null });
  yield* put(auth.pinSetupCompleted());
  // Opened from the settings or by a link. After a login, the flow that offered it leads on.
  leave('pinCodeEnable');
  if (owner) ProductAnalytics.logEventWithProps('Pin code login - Set up complete', owner);
}

type Enable = typeof enableTouchId;

/** Gives whose quick login it is now: nobody's when it can't be stored and the consumer goes on without it. */
function* storeFor(enable: Enable, method: string) {
  for (;;) {
    yield* provideCredential();
    const email = yield* select(getEmail);
    const region = yield* select(getRegion);
    const countryCode = yield* select(getCountryCode);
    if (yield* call(enable, email, region, countryCode)) return { email, region, countryCode };
    if (!(yield* call(isTriedAgain, method))) return null;
  }
}

/** The login may have had none to store, or the keychain none of it. */
function* provideCredential() {
  yield* credentialCreated();
  const token = yield* select(getAuthToken);
  if (!token || (yield* call(CredentialStore.getDeviceCredential, true))) return;
  const email = (yield* select(getEmail)) ?? undefined;
  const { accessToken } = token;
  const expiresInSeconds = secondsLeft(token);
  yield* put(auth.newAccessTokenReceived({ accessToken, expiresInSeconds }, email));
  yield* credentialCreated();
}

const isTriedAgain = (method: string) =>
  new Promise<boolean>((answer) => {
    const text = (name: string) => t(`auth.sagas.notStored.${name}`, { method });
    showAlert(text('header'), text('body'), [
      { text: text('goOn'), style: 'cancel', onPress: () => answer(false) },
      { text: t('sharedComponents.tryAgain'), onPress: () => answer(true) },
    ]);
  });

export const watchTouchIDToggled = guarded(
  takeLatest,
  auth.TOUCH_ID_TOGGLED,
  untilSignOut(doTouchIDToggled),
);
export const watchPinCodeToggled = guarded(takeLatest, auth.PIN_CODE_TOGGLED, doPinCodeToggled);
export const watchSetPinCode = guarded(takeLatest, auth.SET_PIN_CODE, untilSignOut(doSetPinCode));
