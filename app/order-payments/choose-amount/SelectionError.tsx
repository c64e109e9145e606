import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export const SelectionError = () => (
  <TLText
    accessibilityRole="alert"
    I18nId="orders.installmentPayment.invalidInstallmentSelection"
    style={[atoms.f6, atoms.accessory5, atoms.mt2]}
  />
);
