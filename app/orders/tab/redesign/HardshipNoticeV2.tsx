/*
 * Shows two translated paragraphs and a button that calls the function from usePaymentPortal. It
 * doesn't check for an arrangement itself: OrdersManagementV2 renders it in place of the payments
 * due when there is one.
 */
import { TLButton } from '../../../ui/buttons/TLButton';
import { TLText } from '../../../ui/text/TLText';
import { rounded } from '../../../ui/theme/rounded';
import { atoms } from '../../../ui/theme/theme';
import { usePaymentPortal } from '../shared/usePaymentPortal';

/** Under a payment arrangement nothing is paid in the app: the portal shows the instalments. */
export function HardshipNoticeV2() {
  const openPortal = usePaymentPortal(' - V2');
  return (
    <>
      <TLText I18nId="orders.internalHardship.contentText1" style={[atoms.f5, atoms.mb3]} />
      <TLText I18nId="orders.internalHardship.contentText2" style={[atoms.f5, atoms.mb4]} />
      <TLButton
        fullWidth
        I18nId="orders.internalHardship.buttonText"
        style={rounded(16)}
        textStyle={[atoms.f5, atoms.b]}
        onPress={openPortal}
      />
    </>
  );
}
