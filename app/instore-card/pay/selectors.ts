import { getCurrentPreApproval, getCurrentPreApprovalSummary } from '../../instore/store/selectors';
import { getIsApplePayPossibleAndUsable } from '../../payment-methods/apple-pay/store/selectors';
import { getDefaultCard, getPreferredPaymentMethod } from '../../payment-methods/store/selectors';

/** What the card's screens show of the next purchase: a pre-approval goes before a summary. */
export const getOffer = (state: StoreState) =>
  getCurrentPreApproval(state) ?? getCurrentPreApprovalSummary(state);

export const getOfferedAmount = (state: StoreState) => Number(getOffer(state)?.amount?.amount) || 0;

/** A list, or a map by position. */
export const getPaymentDates = (state: StoreState): object | undefined =>
  getCurrentPreApproval(state)?.repaymentContract?.paymentDates ??
  getCurrentPreApprovalSummary(state)?.repaymentContract?.paymentDates;

export const getHasMeansToPay = (state: StoreState) =>
  Boolean(getDefaultCard(state)) ||
  (getPreferredPaymentMethod(state) === 'APPLE_PAY' && getIsApplePayPossibleAndUsable(state));
