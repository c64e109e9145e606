/*
 * Sends the request that saves a preferred method and reports the choice if its kind changes. The
 * report follows the request at once, without waiting for its outcome.
 */
import { useStore } from 'react-redux';
import { getPreApprovalIdForEvents } from '../../instore/store/selectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { changePreferredPaymentMethodAsApplePay } from '../apple-pay/store/actions';
import { currentApplePayContext } from '../currentApplePayContext';
import { updatePreferredCard } from '../store/actions';
import { getPreferredPaymentMethod } from '../store/selectors';

/** Gives the function that makes a card the preferred method, or without a token Apple Pay. */
export function useSavePreferred(shouldGoBack: boolean) {
  // The store is read at the tap, without a subscription that would draw the component again.
  const { dispatch, getState } = useStore<StoreState>();
  return (token?: string) => {
    // Must be read before the dispatch, which may already change the state that the comparison
    // needs.
    const before = getState();
    dispatch(
      token
        ? updatePreferredCard(token, shouldGoBack)
        : changePreferredPaymentMethodAsApplePay(shouldGoBack),
    );
    if (getPreferredPaymentMethod(before) === (token ? 'CREDIT_CARD' : 'APPLE_PAY')) return;
    ProductAnalytics.logEventWithProps('Change Payment Method', {
      paymentMethod: token ? 'CreditCard' : 'ApplePay',
      context: currentApplePayContext(),
      pre_approval_id: getPreApprovalIdForEvents(before) ?? undefined,
    });
  };
}
