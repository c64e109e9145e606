/*
 * Stacks the total, its caption, the spending limit and the amounts by period. The total and
 * PeriodAmounts read the same two selectors for fetching and unknown sums, so they change together
 * from loaders to figures. Only the total offers a retry, which dispatches the request for the
 * summary.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { inOneLine } from '../../../platform/inOneLine';
import { getShowInternalHardship } from '../../../profile/store/consumerFlagSelectors';
import { formatMoney } from '../../../ui/format/money';
import { TLHorizontalLoader } from '../../../ui/loading/TLHorizontalLoader';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { getAmountDueSummary } from '../../store/actions';
import {
  getAreSumsUnknown,
  getIsFetchingOwed,
  getPaymentSummaryTotalOwed,
} from '../../store/selectors';
import { UnknownAmount } from '../shared/UnknownAmount';
import { PeriodAmounts } from './PeriodAmounts';
import { SpendingLimit } from './SpendingLimit';

/** What the consumer owes and when, and what may still be spent. */
export function TotalOwingHeader() {
  const dispatch = useDispatch();
  const total = useSelector(getPaymentSummaryTotalOwed);
  const isUnknown = useSelector(getAreSumsUnknown);
  // Checked before isUnknown, so sums that are still unknown during a fetch show a loader and not
  // the retry.
  const isFetching = useSelector(getIsFetchingOwed);
  // Leaves out just the amounts by period. The total and the spending limit stay under an
  // arrangement.
  const isUnderArrangement = useSelector(getShowInternalHardship);
  return (
    <View style={[atoms.ph3, atoms.pb3]}>
      <View style={totalBox}>
        {isFetching ? (
          <TLHorizontalLoader width={155} height={HEIGHT} />
        ) : isUnknown ? (
          <View style={[atoms.flx_row, atoms.aic]}>
            <UnknownAmount style={amount} onTryAgain={() => dispatch(getAmountDueSummary())} />
          </View>
        ) : (
          <TLText {...inOneLine} maxFontSizeMultiplier={1.3} style={amount}>
            {formatMoney(total)}
          </TLText>
        )}
      </View>
      <TLText I18nId="orders.ordersManagement.totalOwing" style={[atoms.f6, atoms.b]} />
      <SpendingLimit />
      {!isUnderArrangement && <PeriodAmounts />}
    </View>
  );
}

/**
 * The height of the loader and the lower bound of the box. If the line height of f0 is larger,
 * that counts: 60 would give a box of at least 60, and none at all gives 55.
 */
const HEIGHT = 55;
/**
 * Shared by the total and by what stands in for an unknown one, so both have the same size.
 */
const amount = [atoms.f0, atoms.b];
// As high loaded as loading, so that nothing below it moves.
const totalBox = [atoms.jcc, { minHeight: Math.max(HEIGHT, atoms.lh_f0.lineHeight ?? 0) }];
