/*
 * Draws four cells in a row from two lists that are matched by place: the first date belongs to
 * the first amount. Each date is read by `readDueDate` and checked by `isTakenNow`, while the
 * amounts are shown as they come. The consumer's country, from the store, sets the order of day
 * and month. The width of the cells is worked out once, when the module loads.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { device } from '../../platform/device';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLHorizontalLoader } from '../loading/TLHorizontalLoader';
import { TLText } from '../text/TLText';
import { screenSizeClasses } from '../theme/screenSize';
import { sizeHelpers } from '../theme/sizeHelpers';
import { atoms } from '../theme/theme';
import { isTakenNow, readDueDate } from './dueDates';
import { TLPaymentProgress } from './TLPaymentProgress';

interface Props {
  /** "2024-03-05" */
  paymentDates?: readonly string[];
  /** As they are shown. */
  paymentAmounts?: readonly string[];
  /**
   * Makes all four cells shimmer, also those that have a date.
   */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The four instalments side by side. One without a date shimmers. */
export function TLPaymentDateListHorizontal({
  paymentDates = [],
  paymentAmounts = [],
  loading = false,
  style,
}: Props) {
  const countryCode = useSelector(getCountryCode);
  return (
    <View style={[atoms.flx_row, atoms.jcsb, atoms.w_100, getMarginBottom(), style]}>
      {[0, 1, 2, 3].map((place) => {
        // With two dates, places 2 and 3 read past the end of the list and pass undefined.
        const date = readDueDate(paymentDates[place]);
        // May be missing where the date is there; the cell then leaves out that line.
        const amount = paymentAmounts[place];
        // A due cell gets a black border and a bold "Today" in place of its date.
        const isDue = isTakenNow(date);
        // 5 March is "Mar 05" for the US and "05 Mar" for any other country.
        const day = date?.format(countryCode === 'US' ? 'MMM DD' : 'DD MMM');
        return (
          <TLHorizontalLoader key={place} loading={loading || !date} style={atoms.br4}>
            <View style={[cell, isDue ? atoms.b__black : atoms.b__gray]}>
              <TLPaymentProgress size="sm" index={place + 1} />
              {amount ? (
                <TLText numberOfLines={1} adjustsFontSizeToFit style={[atoms.f8, atoms.tc]}>
                  {amount}
                </TLText>
              ) : null}
              <TLText style={[label, isDue && atoms.b]}>{isDue ? 'Today' : day}</TLText>
            </View>
          </TLHorizontalLoader>
        );
      })}
    </View>
  );
}

/**
 * Has to stay above `label`, which calls `getMarginBottom` while the module loads.
 */
const { getMarginBottom } = sizeHelpers;
const { isVerySmallPhone, isSmallPhone, isMediumPhone, isMediumLargePhone, isLargePhone } =
  screenSizeClasses;

/**
 * The part of the screen's width that the cells leave free. The first class that fits decides, so
 * the order of the checks matters.
 */
const besideCells = isVerySmallPhone
  ? 34
  : isSmallPhone
    ? 38
    : isMediumPhone || isMediumLargePhone
      ? 42
      : 46;
/**
 * With a width of 375 and 42 set aside, each cell gets (375 - 42) / 4 = 83.25. `flexShrink` lets
 * the cells give way where the row is narrower than the screen allows for.
 */
const cell: ViewStyle[] = [
  atoms.aic,
  atoms.jcc,
  atoms.pt2,
  atoms.ba,
  atoms.br4,
  { width: (device.width - besideCells) / 4, flexShrink: 1 },
];
/**
 * React Native flattens nested style arrays, so the pair for large phones can stand where the
 * others have a single style.
 */
const label = [isLargePhone ? [atoms.f6, atoms.mt1] : atoms.f7, getMarginBottom()];
