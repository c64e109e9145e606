/*
 * Puts together the page of owed payments: a summary on top, then the instalments or the notice
 * about an arrangement, with a tip and a refund toast beside them. The loading hook runs first,
 * and the selectors then tell whether to show a failure, a spinner or the content. The summary is
 * either the swiped pager or the plain totals, never both.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../../i18n/translator';
import { OrphanRefundToast } from '../../../order-payments/OrphanRefundToast';
import { getShowInternalHardship } from '../../../profile/store/consumerFlagSelectors';
import {
  getOrphanedRefundEnabled,
  getOtbLimitTransparencyEnabled,
} from '../../../services/flags/store/selectors';
import { TLLoadingContainer } from '../../../ui/screens/TLLoadingContainer';
import { atoms } from '../../../ui/theme/theme';
import { TLInfoTip } from '../../../ui/tips/TLInfoTip';
import { getShowToast } from '../../../ui/toast/store/selectors';
import { hideOrderInfoTip } from '../../store/actions';
import {
  getHasDoneFirstOwingFetch,
  getIsFetchingOwed,
  getIsOwedUnknown,
  getPaymentsPagePreferenceSet,
  getShowOrderInfoTip,
} from '../../store/selectors';
import { ListsFailure } from '../shared/ListsFailure';
import { getOwedInstalments } from '../shared/owedInstalments';
import { InternalHardshipNotice } from './InternalHardshipNotice';
import { OwedInstalments } from './OwedInstalments';
import { PaymentsDueTotals } from './PaymentsDueTotals';
import { PaymentsSummaryPager } from './PaymentsSummaryPager';
import { usePaymentsDueLoading } from './usePaymentsDueLoading';

/** What is owed: the totals, then each instalment. */
export function PaymentsDueContainer() {
  usePaymentsDueLoading();
  const dispatch = useDispatch();
  const isFetching = useSelector(getIsFetchingOwed);
  const isUnknown = useSelector(getIsOwedUnknown);
  const hasLoaded = useSelector(getHasDoneFirstOwingFetch);
  // Compares the length inside the component, so the instalments themselves aren't needed here;
  // OwedInstalments selects them again.
  const owesNothing = useSelector(getOwedInstalments).length === 0;
  const isUnderArrangement = useSelector(getShowInternalHardship);
  const hasRefundToast = useSelector(getOrphanedRefundEnabled);
  const isPageKnown = useSelector(getPaymentsPagePreferenceSet);
  // The pager takes its first page from the stored preference when it is mounted, so it has to
  // wait until that is known. Until then the plain totals stand in, if something is owed.
  const hasPager = useSelector(getOtbLimitTransparencyEnabled) && isPageKnown;
  const isPagerCovered = useSelector(getShowToast);
  // The selector hook stands left of each && so that it runs in every render. The tip needs the
  // pager on screen and no toast over it.
  const showsTip = useSelector(getShowOrderInfoTip) && hasPager && !isPagerCovered;

  // During another try isFetching is true, so the failure gives way to the loading container.
  if (isUnknown && !isFetching) return <ListsFailure />;
  // A new fetch hides the content only if there is nothing to show yet: with ten instalments in
  // the store they stay in sight, with none the spinner comes. Before the first fetch is done it
  // covers all.
  return (
    <TLLoadingContainer isLoading={(isFetching && owesNothing) || !hasLoaded} style={atoms.pa0}>
      {hasPager ? <PaymentsSummaryPager /> : !owesNothing && <PaymentsDueTotals />}
      <View style={atoms.flx_i}>
        {isUnderArrangement ? <InternalHardshipNotice /> : <OwedInstalments />}
        {showsTip && !isUnderArrangement && (
          <TLInfoTip
            trianglePointUp
            showButton
            buttonText={t('orders.paymentsDueContainer.gotIt')}
            buttonOnPress={() => dispatch(hideOrderInfoTip())}
            body={t('orders.orderHeader.infoTip')}
            containerStyle={[atoms.absolute, atoms.top_0]}
          />
        )}
        {hasRefundToast && <OrphanRefundToast />}
      </View>
    </TLLoadingContainer>
  );
}
