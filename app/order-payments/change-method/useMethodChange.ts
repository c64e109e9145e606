import { useStore } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { orderChangePreferredCard } from '../../orders/store/actions';
import { byDueDate } from '../../orders/store/orderSchedules';
import { getOwingPaymentSchedules } from '../../orders/store/selectors';
import type { PaymentChoice } from '../../payment-methods/PaymentsContainer';
import { useOrderMethod } from '../useOrderMethod';

interface ChangeParams {
  orderNumber: string;
  title?: string;
}

declare global {
  interface RouteParameters {
    orderChangePreferredCard: ChangeParams;
    orderChangePreferredCardNew: ChangeParams;
  }
}

/** What the change screens of both designs show and do. */
export function useMethodChange(orderNumber: string) {
  const { dispatch, getState } = useStore<StoreState>();
  const navigation = useNavigation();

  function handleChangeOrderChangePreferredCard(choice: PaymentChoice) {
    // After a success the button is there again for as long as the screen slides away.
    if (!navigation.isFocused()) return;
    const { cardParams, isNewCard, isPayingWithApplePay } = choice;
    // Apple Pay's sheet names the first as the next payment.
    const owing = Object.values(getOwingPaymentSchedules(getState()))
      .filter(({ orderId }) => orderId === orderNumber)
      .sort(byDueDate);
    dispatch(
      orderChangePreferredCard(orderNumber, cardParams, isNewCard, isPayingWithApplePay, owing),
    );
  }

  return { ...useOrderMethod(orderNumber), change: handleChangeOrderChangePreferredCard };
}
