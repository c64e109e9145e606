/*
 * Shows a new consumer the spending limit once. It loads the limit behind the spinner first, and
 * opens the screen only when that worked. The mark in storage is set after the consumer has moved
 * on from the screen.
 */
import { call, put, take } from 'typed-redux-saga';
import { setItem } from '../../../platform/storage';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND } from '../../constants/storageKeys';
import { NavigationService } from '../../navigation/NavigationService';
import { POST_AUTH_NEXT, postAuthNext } from '../store/actions';
import { askBehindSpinner } from '../workflows/ask';
import { isAnySet } from './memory';
import { oneTimePrompt, uncovered } from './oneTimePrompt';

const loaded = 'creditLimit/GET_CREDIT_LIMIT_SUCCESS';
const notLoaded = 'creditLimit/GET_CREDIT_LIMIT_FAILURE';

/** What the consumer may spend, right after the sign-up. */
export const promptPreApprovedSpendScreen = oneTimePrompt(
  { message: 'PREAPPROVED SPEND PROMPT FAILED', area: 'Preapproved spend' },
  uncovered(function* showSpendingLimit() {
    if (yield* call(isAnySet, HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND)) return;
    const request = { type: 'creditLimit/GET_CREDIT_LIMIT_REQUEST' };
    const { type } = yield* askBehindSpinner(request, [loaded, notLoaded]);
    if (type === notLoaded) {
      // No screen opens here that could send this action, so the saga sends it. The mark stays
      // unset, and the prompt can come another time.
      yield* put(postAuthNext());
      return;
    }
    ProductAnalytics.logEvent('Preapproved spend - Prompt - Displayed');
    NavigationService.navigate('preApprovedSpendPrompt');
    yield* take(POST_AUTH_NEXT);
    // Comes after the `take`, so a prompt that is cut off before its answer does not count as
    // shown.
    yield* call(setItem, HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND, 'true');
  }),
);
