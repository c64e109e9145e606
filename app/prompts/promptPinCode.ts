/*
 * Offers a PIN login once, unless storage shows an earlier offer or a PIN already enabled. It
 * opens the prompt, waits for an answer and then remembers the offer; an error on the way is
 * caught by the wrapper, so the sign-in goes on.
 */
import { call, take } from 'typed-redux-saga';
import {
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  PIN_CODE_ENABLED_FOR,
} from '../base/constants/storageKeys';
import { POST_AUTH_NEXT } from '../base/launch/actions';
import { moveNow } from '../base/navigation/moveNow';
import { plain } from '../base/navigation/navigationActions';
import { PIN_CODE_SET } from '../login/store/actions';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { remember } from '../services/deviceMemory';
import { isAnySet } from './isAnySet';
import { oneTimePrompt } from './oneTimePrompt';

export const promptPinCode = oneTimePrompt(
  { message: 'PIN CODE PROMPT FAILED', area: 'Pin code login' },
  function* offerPinCode() {
    if (yield* call(isAnySet, HAS_BEEN_PROMPTED_FOR_PIN_CODE, PIN_CODE_ENABLED_FOR)) return;
    ProductAnalytics.logEvent('Pin code login - Prompt - Displayed');
    moveNow(plain('pinCodePrompt'));
    // Setting a PIN and moving on both end the wait, and both count as offered.
    yield* take([PIN_CODE_SET, POST_AUTH_NEXT]);
    remember(HAS_BEEN_PROMPTED_FOR_PIN_CODE, 'true');
  },
);
