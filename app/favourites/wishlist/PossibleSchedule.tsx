import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { calculatePaymentAmounts } from '../../instore/calculatePaymentAmounts';
import { inOneLine } from '../../platform/inOneLine';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getRepaymentContract } from '../../profile/store/creditLimitSelectors';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLPaymentProgress } from '../../ui/payments/TLPaymentProgress';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atomSizes, atoms } from '../../ui/theme/theme';

/** The instalments of `amount`, were it spent today. */
export function PossibleSchedule({ amount }: { amount: number }) {
  const amounts = calculatePaymentAmounts(amount, useSelector(getCountryCode));
  const dates = Object.entries(useSelector(getRepaymentContract)?.paymentDates ?? {});
  return (
    <View>
      <TLText
        I18nId="favorites.budgetingPlanModal.possiblePaymentSchedule"
        style={[atoms.f5, atoms.b, atoms.mv3]}
      />
      <View style={[atoms.flx_row, { columnGap: atomSizes.mr1 }]}>
        {dates.map(([place, date], index) => (
          <View key={place} style={tile}>
            <TLPaymentProgress size="sm" index={index + 1} />
            <TLText
              maxFontSizeMultiplier={1.3}
              style={[atoms.f6, atoms.b, atoms.mt2]}
              {...inOneLine}
            >
              {amounts[index]}
            </TLText>
            <TLText maxFontSizeMultiplier={1.3} style={[atoms.f7, atoms.gray40]} {...inOneLine}>
              {dateUtils.formatAs(date, 'DD MMMM')}
            </TLText>
          </View>
        ))}
      </View>
    </View>
  );
}

const tile = [atoms.flx_i, atoms.aic, atoms.ba, atoms.b__gray90, atoms.pv3, atoms.ph1, rounded(12)];
