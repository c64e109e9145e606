import { getLacksCard } from '../../instore/getLacksCard';
import { getCurrentPreApproval, getCurrentPreApprovalSummary } from '../../instore/store/selectors';
import { getIsApplePayPossibleAndUsable } from '../../payment-methods/apple-pay/store/selectors';
import { getPreferredPaymentMethod } from '../../payment-methods/store/selectors';

/** What the card's screens show of the next purchase: a pre-approval goes before a summary. */
export const getOffer = (state: StoreState) =>
  getCurrentPreApproval(state) ?? getCurrentPreApprovalSummary(state);

/** Nothing until it was told. */
export function getOfferedAmount(state: StoreState) {
  const offer = getOffer(state);
  return offer && (Number(offer.amount?.amount) || 0);
}

/** A list, or a map by position. */
export const getPaymentDates = (state: StoreState): object | undefined =>
  getCurrentPreApproval(state)?.repaymentContract?.paymentDates ??
  getCurrentPreApprovalSummary(state)?.repaymentContract?.paymentDates;

export const getHasMeansToPay = (state: StoreState) =>
  !getLacksCard(state) ||
  (getPreferredPaymentMethod(state) === 'APPLE_PAY' && getIsApplePayPossibleAndUsable(state));
