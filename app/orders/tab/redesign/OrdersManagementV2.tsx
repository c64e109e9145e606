/*
 * Shows either a failure or one scrolled page with the totals, two tabs and the content of the
 * selected tab. The overdue banner and the refund toast stand outside the scroll view and report
 * their heights. These are kept as state here and become free space at the top and at the end of
 * the page, so that nothing stays hidden behind them. The same load function that comes from
 * useOrdersLoading serves as the retry after a failure.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { OrphanRefundToast } from '../../../order-payments/OrphanRefundToast';
import { getShouldShowOrphanRefunds } from '../../../order-payments/store/selectors';
import { SafeAreaView } from '../../../platform/SafeAreaView';
import { getShowInternalHardship } from '../../../profile/store/consumerFlagSelectors';
import { getOrphanedRefundEnabled } from '../../../services/flags/store/selectors';
import { SegmentedControl } from '../../../ui/tabs/SegmentedControl';
import { Tab } from '../../../ui/tabs/Tab';
import { TLText } from '../../../ui/text/TLText';
import { STATUS_BAR_EXTRA_OFFSET } from '../../../ui/theme/statusBarOffset';
import { atomSizes, atoms } from '../../../ui/theme/theme';
import { ordersTabSelected } from '../../store/actions';
import { getTabErrorMessage } from '../../store/selectors';
import { OrdersFailure } from '../shared/OrdersFailure';
import { getIsRemindedToPay } from './getOverdueOrder';
import { HardshipNoticeV2 } from './HardshipNoticeV2';
import { OrdersListV2 } from './lists/OrdersListV2';
import { PaymentsDueListV2 } from './lists/PaymentsDueListV2';
import { OverdueBanner } from './OverdueBanner';
import { TotalOwingHeader } from './TotalOwingHeader';
import { useActiveOrderPages } from './useActiveOrderPages';
import { useOrdersLoading } from './useOrdersLoading';

/** The orders tab: what is owed and when, and every order. */
export function OrdersManagementV2() {
  const dispatch = useDispatch();
  // A message replaces the whole scrolled page, tabs included. The banner and the toast don't
  // depend on it and can show beside the failure.
  const errorMessage = useSelector(getTabErrorMessage);
  const isUnderArrangement = useSelector(getShowInternalHardship);
  const isRemindedToPay = useSelector(getIsRemindedToPay);
  // The flag alone mounts the toast, while hasRefunds decides whether the page keeps room for it
  // at its end.
  const hasRefundToast = useSelector(getOrphanedRefundEnabled);
  const hasRefunds = useSelector(getShouldShowOrphanRefunds);
  // An index into the tabs below: 0 is what is due, or the hardship notice, and 1 the orders.
  const [selected, setSelected] = useState(0);
  // Stays 0 until the banner is laid out and keeps its last value when the banner goes, which is
  // why the margin depends on isRemindedToPay as well. A banner 80 high gives a margin of 80 plus
  // STATUS_BAR_EXTRA_OFFSET.
  const [bannerHeight, setBannerHeight] = useState(0);
  const [refundToastHeight, setRefundToastHeight] = useState(0);
  const showsOrders = selected === 1;
  const load = useOrdersLoading();
  // Both tabs share one scroll view and so one handler, which has to be told whether the orders
  // are in front.
  const onScroll = useActiveOrderPages(showsOrders);

  // These names are the React keys and what ordersTabSelected receives. The visible titles go by
  // position, tabTitle1 and tabTitle2, so the first keeps its translation key under an
  // arrangement.
  const tabs = [isUnderArrangement ? 'hardship' : 'paymentsDue', 'orders'];
  // Runs on a press only: the tab that is selected as the screen opens is not dispatched from
  // here.
  function select(index: number, tab: string) {
    setSelected(index);
    dispatch(ordersTabSelected(tab));
  }

  return (
    <SafeAreaView edges={['top']} style={atoms.flx_i}>
      {errorMessage ? (
        <OrdersFailure message={errorMessage} onTryAgain={load} />
      ) : (
        <ScrollView
          scrollEventThrottle={400}
          onScroll={onScroll}
          // Nothing shows above or beside the banner, which lies over the screen.
          style={isRemindedToPay && { marginTop: bannerHeight + STATUS_BAR_EXTRA_OFFSET }}
        >
          <TLText accessibilityRole="header" I18nId="orders.ordersManagement.title" style={title} />
          <TotalOwingHeader />
          <SegmentedControl>
            {tabs.map((tab, index) => (
              <Tab
                key={tab}
                I18nId={`orders.ordersManagement.tabTitle${index + 1}`}
                leftTab={index === 0}
                selected={index === selected}
                onPress={() => select(index, tab)}
              />
            ))}
          </SegmentedControl>
          <View style={[atoms.ph3, atoms.pb3]}>
            {showsOrders ? (
              <OrdersListV2 />
            ) : isUnderArrangement ? (
              <HardshipNoticeV2 />
            ) : (
              <PaymentsDueListV2 />
            )}
          </View>
          {hasRefunds && <View style={{ height: refundToastHeight + atomSizes.pb4 }} />}
        </ScrollView>
      )}
      {isRemindedToPay && (
        <OverdueBanner onLayout={({ nativeEvent }) => setBannerHeight(nativeEvent.layout.height)} />
      )}
      {hasRefundToast && <OrphanRefundToast setRefundToastHeight={setRefundToastHeight} />}
    </SafeAreaView>
  );
}

const title = [atoms.f3, atoms.b, atoms.ph3, atoms.pt3, atoms.pb2];
