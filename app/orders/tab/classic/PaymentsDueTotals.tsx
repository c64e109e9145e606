/*
 * Shows the sums due within 15, 30 and 60 days and, below them, a button about the available
 * amount. It is the plain counterpart of the pager.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { getDisplayAmountToSpend } from '../../store/selectors';
import { AvailableToSpendButton } from './AvailableToSpendButton';
import { PaymentPeriodsRow } from './PaymentPeriodsRow';

/** What is owed within the next weeks. */
export function PaymentsDueTotals() {
  // Governs the whole lower box, so its border and padding go away together with the button.
  const canCheckLimit = useSelector(getDisplayAmountToSpend);
  return (
    <>
      <View style={[atoms.ph3, atoms.pv3, atoms.bb, atoms.b__strokeGray]}>
        <TLText semibold testID="totalOwingText" style={[atoms.f6, atoms.mb2]}>
          Total owing
        </TLText>
        <PaymentPeriodsRow periods={[15, 30, 60]} />
      </View>
      {canCheckLimit && (
        <View style={[atoms.ph3, atoms.pv2, atoms.bb, atoms.b__strokeGray]}>
          <AvailableToSpendButton type="secondary" />
        </View>
      )}
    </>
  );
}
