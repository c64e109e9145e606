/*
 * Draws the total above the chooser of cards and passes the chooser's confirmation on to
 * usePayment. The amount, the order's method, the busy state and the failure come from that hook
 * too, so this component holds no state of its own.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { PaymentsContainer } from '../../payment-methods/PaymentsContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { PaymentFailureModal } from '../PaymentFailureModal';
import { usePayment } from './usePayment';

/** Confirms a payment, in the older design. */
export function OrderPayment(params: ScreenProps<'orderPayment'>) {
  // The order's id is the key of the chooser below. When the route turns to another order, the
  // chooser is mounted afresh and what was picked or typed in it is dropped.
  const { orderId, amount, token, method, isBusy, failure, pay } = usePayment(params);
  return (
    <View style={[atoms.flx_i, atoms.bg_lightestGray]}>
      <View style={[atoms.aic, atoms.pv3]}>
        <TLText I18nId="orders.orderPaymentContainer.paymentTotal" style={atoms.f5} />
        <TLText style={[atoms.f1, atoms.b, atoms.secondary]}>{amount}</TLText>
      </View>
      <PaymentsContainer
        key={orderId}
        showApplePayPayNow
        cardToken={token}
        cardMethod={method}
        showFailureModal={failure !== null}
        isBusy={isBusy}
        confirmAction={pay}
      />
      {failure && <PaymentFailureModal modalErrorText={failure} />}
    </View>
  );
}
