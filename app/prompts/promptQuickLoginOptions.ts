/*
 * Offers biometric and PIN login together on one screen, and treats any answer as an answer to
 * both. Availability of biometrics is found first, since it decides what the screen is told and
 * which events are logged, but its absence does not stop the PIN offer. After the answer both
 * prompts are remembered, so neither is offered alone later.
 */
import { call, take } from 'typed-redux-saga';
import {
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  PIN_CODE_ENABLED_FOR,
  TOUCH_ID_ENABLED_FOR,
} from '../base/constants/storageKeys';
import { POST_AUTH_NEXT } from '../base/launch/actions';
import { moveNow } from '../base/navigation/moveNow';
import { plain } from '../base/navigation/navigationActions';
import { PIN_CODE_SET, TOUCH_ID_SET } from '../login/store/actions';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { remember } from '../services/deviceMemory';
import { isAnySet } from './isAnySet';
import { isBiometricLoginAvailable } from './isBiometricLoginAvailable';
import { oneTimePrompt, uncovered } from './oneTimePrompt';

const prompted = [HAS_BEEN_PROMPTED_FOR_TOUCH_ID, HAS_BEEN_PROMPTED_FOR_PIN_CODE];

/** What the answer means for fingerprint or face, and for the PIN. */
const outcomes: Record<string, { biometrics: string; pin: string }> = {
  [POST_AUTH_NEXT]: { biometrics: 'Ignored', pin: 'Ignored' },
  [TOUCH_ID_SET]: { biometrics: 'Enable Biometrics - Success', pin: 'Set Pin Code - Failed' },
  [PIN_CODE_SET]: { biometrics: 'Enable Biometrics - Failed', pin: 'Set Pin Code - Success' },
};

/** Fingerprint, face or PIN in one screen. */
export const promptQuickLoginOptions = oneTimePrompt(
  { message: 'FASTER LOGIN PROMPT FAILED', area: 'Faster login', isReported: true },
  uncovered(function* offerQuickLogin() {
    const touchIDAvailable = yield* call(isBiometricLoginAvailable);
    // One stored key of the four is enough to stop: a phone that was once offered only a PIN does
    // not see this screen.
    if (yield* call(isAnySet, ...prompted, TOUCH_ID_ENABLED_FOR, PIN_CODE_ENABLED_FOR)) return;
    const log = (biometrics?: string, pin?: string) => {
      // Without biometrics on the phone, only the PIN half is logged.
      if (touchIDAvailable) ProductAnalytics.logEvent(`Biometrics - Prompt - ${biometrics}`);
      ProductAnalytics.logEvent(`Pin code login - Prompt - ${pin}`);
    };
    log('Displayed', 'Displayed');
    moveNow(plain('quickLoginOptionsPrompt', { touchIDAvailable }));
    // The keys of the table are the action types waited for, so a new row there also becomes a new
    // way to end the wait. TOUCH_ID_SET, for example, logs a biometric success and a PIN failure.
    const { type } = yield* take(Object.keys(outcomes));
    for (const key of prompted) remember(key, 'true');
    log(outcomes[type]?.biometrics, outcomes[type]?.pin);
  }),
);
