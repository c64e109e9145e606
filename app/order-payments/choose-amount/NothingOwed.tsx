import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

/** In place of the choice, when the order was paid off elsewhere. */
export const NothingOwed = () => (
  <TLText
    I18nId="orders.reducer.ORDER_PAYMENT_FLOW_FAILURE.no_outstanding_payments"
    style={[atoms.f5, atoms.tc, atoms.pa4]}
  />
);
