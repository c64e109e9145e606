/*
 * Offers fingerprint or face login unless storage shows an earlier offer or an enabled login, or
 * the phone has none available. The flow opens the screen, waits until the login is set or the
 * consumer moves on, and only then remembers the offer and logs the outcome.
 */
import { call, take } from 'typed-redux-saga';
import {
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  TOUCH_ID_ENABLED_FOR,
} from '../base/constants/storageKeys';
import { POST_AUTH_NEXT } from '../base/launch/actions';
import { moveNow } from '../base/navigation/moveNow';
import { plain } from '../base/navigation/navigationActions';
import { TOUCH_ID_SET } from '../login/store/actions';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { remember } from '../services/deviceMemory';
import { isAnySet } from './isAnySet';
import { isBiometricLoginAvailable } from './isBiometricLoginAvailable';
import { oneTimePrompt, uncovered } from './oneTimePrompt';

export const promptBiometrics = oneTimePrompt(
  { message: 'TOUCH ID PROMPT FAILED', area: 'Biometrics', isReported: true },
  uncovered(function* offerBiometrics() {
    if (yield* call(isAnySet, HAS_BEEN_PROMPTED_FOR_TOUCH_ID, TOUCH_ID_ENABLED_FOR)) return;
    // Nothing is remembered on this path, so a phone that gets a fingerprint enrolled later can
    // still be offered it.
    if (!(yield* call(isBiometricLoginAvailable))) return;
    ProductAnalytics.logEvent('Biometrics - Prompt - Displayed');
    moveNow(plain('biometricsRegistrationPrompt'));
    const { type } = yield* take([TOUCH_ID_SET, POST_AUTH_NEXT]);
    // Comes after the answer: an app closed while the screen is open has not used up its one
    // offer.
    remember(HAS_BEEN_PROMPTED_FOR_TOUCH_ID, 'true');
    const outcome = type === TOUCH_ID_SET ? 'Enable Biometrics - Success' : 'Ignored';
    ProductAnalytics.logEvent(`Biometrics - Prompt - ${outcome}`);
  }),
);
