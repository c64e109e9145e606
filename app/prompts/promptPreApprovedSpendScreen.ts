/*
 * Fetches the consumer's credit limit behind a spinner and shows it once on a screen of its own.
 * The screen opens only after the limit has arrived, and the prompt is remembered only after the
 * consumer has moved on, so a failed request leaves it for another time.
 */
import { call, put, take } from 'typed-redux-saga';
import { HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND } from '../base/constants/storageKeys';
import { POST_AUTH_NEXT, postAuthNext } from '../base/launch/actions';
import { moveNow } from '../base/navigation/moveNow';
import { plain } from '../base/navigation/navigationActions';
import { askBehindSpinner } from '../base/workflows/ask';
import { setItem } from '../platform/storage';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
} from '../profile/store/creditLimitActions';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { isAnySet } from './isAnySet';
import { oneTimePrompt, uncovered } from './oneTimePrompt';

/** What the consumer may spend, right after the sign-up. */
export const promptPreApprovedSpendScreen = oneTimePrompt(
  { message: 'PREAPPROVED SPEND PROMPT FAILED', area: 'Preapproved spend' },
  uncovered(function* showSpendingLimit() {
    if (yield* call(isAnySet, HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND)) return;
    const { type } = yield* askBehindSpinner({ type: GET_CREDIT_LIMIT_REQUEST }, [
      GET_CREDIT_LIMIT_SUCCESS,
      GET_CREDIT_LIMIT_FAILURE,
    ]);
    if (type === GET_CREDIT_LIMIT_FAILURE) {
      // No screen was opened from which the consumer could move on, so the flow sends that action
      // itself.
      yield* put(postAuthNext());
      return;
    }
    ProductAnalytics.logEvent('Preapproved spend - Prompt - Displayed');
    moveNow(plain('preApprovedSpendPrompt'));
    yield* take(POST_AUTH_NEXT);
    // The write is waited for, so if it fails the error reaches the catch in oneTimePrompt.
    yield* call(setItem, HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND, 'true');
  }),
);
