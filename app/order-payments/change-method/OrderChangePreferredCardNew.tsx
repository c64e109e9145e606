/*
 * Shows the redesigned form for replacing an order's payment method. It shares its hook with the
 * older screen, so both dispatch the same change. The headings and the form scroll together, while
 * the failure modal sits outside the scrolling part.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { PaymentsContainerNew } from '../chooser/PaymentsContainerNew';
import { PaymentFailureModal } from '../PaymentFailureModal';
import { useMethodChange } from './useMethodChange';

/** Changes what the rest of an order is taken from, in the redesign. */
export function OrderChangePreferredCardNew({
  orderNumber,
}: ScreenProps<'orderChangePreferredCardNew'>) {
  // The handler returns without dispatching when this screen is not focused, so a second press
  // during the closing slide does nothing.
  const { token, method, isBusy, failure, change } = useMethodChange(orderNumber);
  // The container learns only whether there is a failure; the text itself goes to the modal.
  return (
    <View style={atoms.flx_i}>
      <TLLoadingContainer scroll style={[atoms.pa0, atoms.bg_white]}>
        <View style={[atoms.pa3, atoms.mb2]}>
          <TLText
            accessibilityRole="header"
            I18nId="payments.container.changePaymentMethod"
            style={[atoms.f3, atoms.b]}
          />
          <TLText
            I18nId="payments.container.upcomingPayments"
            style={[atoms.f6, atoms.gray40, atoms.mt1]}
          />
        </View>
        <PaymentsContainerNew
          key={orderNumber}
          buttonDisabledUntilSelectionChanges
          methodId={token}
          paymentMethod={method}
          showFailureModal={failure !== null}
          isBusy={isBusy}
          confirmAction={change}
        />
      </TLLoadingContainer>
      {failure && <PaymentFailureModal modalErrorText={failure} />}
    </View>
  );
}
