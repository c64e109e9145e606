/*
 * Draws the amount and its name above the newer chooser, inside a scrolling container, and sends
 * the chooser's confirmation to usePayment. The failure modal stands outside that container, so it
 * isn't part of what scrolls.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { PaymentsContainerNew } from '../chooser/PaymentsContainerNew';
import { PaymentFailureModal } from '../PaymentFailureModal';
import { getPaymentLabel } from './paymentParams';
import { usePayment } from './usePayment';

/** Confirms a payment, in the redesign. */
export function OrderPaymentMain(params: ScreenProps<'orderPaymentMain'>) {
  // The amount comes from the hook, with what is owed by now, but the label is made from the
  // route's own params. It depends on how many instalments there are and on their
  // installmentOrder, not on amounts.
  const { orderId, amount, token, method, isBusy, failure, pay } = usePayment(params);
  return (
    <View style={atoms.flx_i}>
      <TLLoadingContainer scroll style={[atoms.pa0, atoms.bg_white]}>
        <PaymentAmountHeader amount={amount} label={getPaymentLabel(params)} />
        <PaymentsContainerNew
          key={orderId}
          showApplePayPayNow
          methodId={token}
          paymentMethod={method}
          showFailureModal={failure !== null}
          isBusy={isBusy}
          confirmAction={pay}
        />
      </TLLoadingContainer>
      {failure && <PaymentFailureModal modalErrorText={failure} />}
    </View>
  );
}

function PaymentAmountHeader({ amount, label }: { amount: string | null; label: string }) {
  // Without either text the whole header goes, its padding included.
  if (!amount || !label) return null;
  return (
    <View style={[atoms.aic, atoms.pt3, atoms.pb4]}>
      <TLText accessibilityRole="header" style={[atoms.f1, atoms.b]}>
        {amount}
      </TLText>
      <TLText style={[atoms.f5, atoms.gray40]}>{label}</TLText>
    </View>
  );
}
