/*
 * Draws a pill with an amount above the word for paying. It handles no touches itself, so it needs
 * a pressable parent.
 */
import { View } from 'react-native';
import { formatMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import type { Money } from '../store/records';

/** How much there is to pay now. The press belongs to what lies around it. */
export function PayNowBadge({ moneyObj }: { moneyObj?: Money }) {
  // Without a formatted amount the pill shows the pay label alone.
  const amount = formatMoney(moneyObj);
  return (
    <View style={pill}>
      {amount && (
        <TLText semibold style={[atoms.f6, atoms.white]}>
          {amount}
        </TLText>
      )}
      <TLText
        semibold
        style={[atoms.f8, atoms.tc, atoms.white]}
        I18nId="orders.ordersManagement.pay"
      />
    </View>
  );
}

/**
 * The least width keeps pills with short amounts equally wide.
 */
const pill = [atoms.aic, atoms.bg_secondary, atoms.ph1, atoms.pv1, rounded(8), { minWidth: 88 }];
