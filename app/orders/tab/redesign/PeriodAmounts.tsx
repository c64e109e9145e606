import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { isSkinnyPhone } from '../../../base/platformHelpers';
import { device } from '../../../platform/device';
import { formatMoney } from '../../../ui/format/money';
import { TLDottedLine } from '../../../ui/layout/TLDottedLine';
import { TLHorizontalLoader } from '../../../ui/loading/TLHorizontalLoader';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { getAreSumsUnknown, getIsFetchingOwed, getPaymentSummary } from '../../store/selectors';

const periods = [15, 30, 60];

/** Characters that three large amounts may have to fit beside each other. */
const ROOM = device.width < 375 ? 6 : 7;

const HEIGHT = 52;

/** How much is due within so many days. */
export function PeriodAmounts() {
  const summary = useSelector(getPaymentSummary);
  const isFetching = useSelector(getIsFetchingOwed);
  const isUnknown = useSelector(getAreSumsUnknown);
  const amounts = periods.map((period) => (isUnknown ? '–' : formatMoney(summary[period]?.total)));
  const size = amounts.some((amount) => amount && amount.length > ROOM) ? atoms.f4 : atoms.f3;
  return (
    <>
      <TLDottedLine style={atoms.mv3} />
      <View style={row}>
        {periods.map((period, place) => {
          if (isFetching) {
            return (
              <TLHorizontalLoader key={period} width={100} height={HEIGHT} style={placeholder} />
            );
          }
          const colour = place > 0 && atoms.gray40;
          return (
            <View key={period}>
              <TLText style={[size, atoms.b, atoms.lh_f3, colour]}>{amounts[place]}</TLText>
              <TLText
                semibold
                I18nId="orders.ordersManagement.dueIn"
                interpolationValues={{ period: String(period) }}
                style={[isSkinnyPhone ? atoms.f8 : atoms.f7, colour]}
              />
            </View>
          );
        })}
      </View>
    </>
  );
}

// As high loaded as loading, so that nothing below it moves. Large texts take a second line.
const row = [
  atoms.flx_row,
  atoms.flx_wrap,
  atoms.jcsb,
  { minHeight: HEIGHT, columnGap: 8, rowGap: 8 },
];
// Apart from each other on narrow phones, too.
const placeholder = { maxWidth: '31%' } as const;
