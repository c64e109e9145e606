/*
 * Lets the consumer pick another card for an order. The hook supplies the token and method in use,
 * the busy and failure states and the confirm handler. The container collects the choice and hands
 * it to that handler, which dispatches the change together with the order's owing schedules. A
 * failure text brings up a modal beside the form.
 */
import { View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { isSkinnyPhone } from '../../base/platformHelpers';
import { PaymentsContainer } from '../../payment-methods/PaymentsContainer';
import { useKeyboardStatus } from '../../ui/inputs/useKeyboardStatus';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { PaymentFailureModal } from '../PaymentFailureModal';
import { useMethodChange } from './useMethodChange';

/** Changes what the rest of an order is taken from, in the older design. */
export function OrderChangePreferredCard({ orderNumber }: ScreenProps<'orderChangePreferredCard'>) {
  const { token, method, isBusy, failure, change } = useMethodChange(orderNumber);
  // Else the form has no room above the keyboard.
  const isCrowded = useKeyboardStatus() && isSkinnyPhone;
  // Keyed by order number, the container mounts afresh when the screen is given another order, so
  // state it held for the last one does not carry over.
  return (
    <View style={[atoms.flx_i, atoms.bg_lightestGray]}>
      <View style={[atoms.ph4, atoms.pv3]}>
        <TLText
          accessibilityRole="header"
          I18nId="orders.orderChangePreferredCardContainer.changeCard"
          style={[atoms.f3, atoms.b, atoms.tc]}
        />
        {!isCrowded && (
          <TLText
            I18nId="orders.orderChangePreferredCardContainer.forUpcoming"
            style={[atoms.f5, atoms.tc]}
          />
        )}
      </View>
      <PaymentsContainer
        showAllCards
        key={orderNumber}
        buttonDisabledUntilSelectionChanges
        cardToken={token}
        cardMethod={method}
        isBusy={isBusy}
        confirmAction={change}
      />
      {failure && <PaymentFailureModal modalErrorText={failure} />}
    </View>
  );
}
