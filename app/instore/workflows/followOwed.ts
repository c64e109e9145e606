import { put, select, take } from 'typed-redux-saga';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '../../login/store/actions';
import { AMOUNT_DUE_SUMMARY_SUCCESS } from '../../orders/store/actions';
import { getPaymentSummaryTotalOwed } from '../../orders/store/selectors';
import { getCreditLimit } from '../../profile/store/creditLimitActions';
import { getCreditLimit as getLimit } from '../../profile/store/creditLimitSelectors';
import { preApprovalSummaryExpired } from '../store/actions';

/**
 * A refund, a purchase or a payment elsewhere also changes what may be spent, in shops and at all:
 * once the orders tell of another debt, that is asked anew.
 */
export function* watchOwed(): Generator {
  while (true) {
    const before = yield* select(getPaymentSummaryTotalOwed);
    yield* take([AMOUNT_DUE_SUMMARY_SUCCESS, SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE]);
    const owed = yield* select(getPaymentSummaryTotalOwed);
    // Without a currency the orders had not told anything yet.
    if (!before?.currency || before.amount === owed?.amount) continue;
    yield* put(preApprovalSummaryExpired());
    // A limit of nothing is asked for anew by its own workflow.
    if ((yield* select(getLimit)).amount) yield* put(getCreditLimit());
  }
}
