import { getPreferredPaymentMethod } from '../payment-methods/store/selectors';
import { getCurrentPreApproval, getIsPreApprovalActive } from './store/selectors';

/** An active pre-approval keeps the method it was made with. Apple Pay counts as preferred only while it is usable. */
export const getIsPayingWithApplePay = (state: StoreState) =>
  (getIsPreApprovalActive(state)
    ? getCurrentPreApproval(state)?.paymentDetails?.paymentMethodType
    : getPreferredPaymentMethod(state)) === 'APPLE_PAY';
