/*
 * Lays out one cell for each period, with the number of days above the sum and a rule between
 * neighbours. The sums come from the payment summary in the store, which is looked up by the
 * number of days.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { inOneLine } from '../../../platform/inOneLine';
import { formatMoney } from '../../../ui/format/money';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { getAreSumsUnknown, getPaymentSummary } from '../../store/selectors';
import { VerticalRule } from './VerticalRule';

/** How much is due within so many days: for these periods, or for all that the service tells about. */
export function PaymentPeriodsRow({ periods }: { periods?: readonly number[] }) {
  const summary = useSelector(getPaymentSummary);
  // While the sums are unknown each cell shows a dash, so that nobody takes a missing sum for
  // nothing owed.
  const isUnknown = useSelector(getAreSumsUnknown);
  // Given periods keep the caller's order: [15, 30, 60] makes three cells and two rules. Without
  // them, the summary's own entries decide how many cells there are.
  const shown = periods ?? Object.values(summary).map(({ period }) => period);
  return (
    <View style={[atoms.flx_row, atoms.jcsb]}>
      {shown.map((period, place) => (
        <Fragment key={period}>
          {place > 0 && <VerticalRule />}
          <PaymentsPeriodSummary
            period={period}
            total={isUnknown ? '–' : formatMoney(summary[period]?.total)}
          />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Takes the total as finished text, so it needn't know whether that is a sum or the dash.
 */
const PaymentsPeriodSummary = ({ period, total }: { period: number; total: string | null }) => (
  <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ph1]}>
    <TLText
      semibold
      I18nId="orders.paymentsPeriodSummary.numDays"
      interpolationValues={{ days: String(period) }}
      style={[atoms.f8, atoms.darkestGray]}
    />
    <TLText {...inOneLine} style={[atoms.f4, atoms.b]}>
      {total}
    </TLText>
  </View>
);
