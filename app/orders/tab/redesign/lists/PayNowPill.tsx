import { View } from 'react-native';
import { formatMoney } from '../../../../ui/format/money';
import { TLText } from '../../../../ui/text/TLText';
import { rounded } from '../../../../ui/theme/rounded';
import { atomSizes, atoms } from '../../../../ui/theme/theme';
import type { Money } from '../../../store/records';

/** "Pay $25.00". The press belongs to what lies around it. */
export function PayNowPill({ moneyObj }: { moneyObj?: Money | null }) {
  const amount = formatMoney(moneyObj);
  return (
    <View style={pill}>
      {amount && (
        <TLText
          I18nId="orders.ordersManagement.payNow"
          interpolationValues={{ amount }}
          style={[atoms.f7, atoms.b, atoms.white]}
        />
      )}
    </View>
  );
}

const pill = [
  atoms.bg_black,
  atoms.aic,
  atoms.jcc,
  rounded(atomSizes.f7),
  atoms.ph2,
  { minHeight: 1.2 * atomSizes.h2, minWidth: 0.85 * atomSizes.w4 },
];
