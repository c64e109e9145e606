import { AlertText } from '../../ui/text/AlertText';
import { atoms } from '../../ui/theme/theme';

export const SelectionError = () => (
  <AlertText
    I18nId="orders.installmentPayment.invalidInstallmentSelection"
    style={[atoms.f6, atoms.accessory5, atoms.mt2]}
  />
);
