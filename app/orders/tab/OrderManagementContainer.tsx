/*
 * Draws a header and one body from a single table of tabs, so both follow the same choice. That
 * choice lives in the store: a press dispatches a tab's value, the selector brings it back, and
 * the entry found for it supplies the body. A message from `getTabErrorMessage` takes the body's
 * place, while the header stays usable.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { t } from '../../i18n/translator';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { TLErrorBoundary } from '../../ui/errors/TLErrorBoundary';
import { TLTabHeader } from '../../ui/tabs/TLTabHeader';
import { SpokenTitle } from '../../ui/text/SpokenTitle';
import { atoms } from '../../ui/theme/theme';
import { getRoomForToast } from '../../ui/toast/store/selectors';
import { ordersTabSelected, preloadOrders } from '../store/actions';
import { getLogAmplitudeEvent, getSelectedOrderTab, getTabErrorMessage } from '../store/selectors';
import { OrdersListContainer } from './classic/OrdersListContainer';
import { PaidOrdersList } from './classic/PaidOrdersList';
import { PaymentsDueContainer } from './classic/PaymentsDueContainer';
import { OrdersFailure } from './shared/OrdersFailure';

/**
 * Has a name of its own because it is also the fallback. The header marks a tab by identity, so
 * the fallback must be this very object: a copy would draw the body with no tab marked.
 */
const ordersTab = {
  value: 'orders',
  title: 'orders',
  testID: 'orders_OrdersTab',
  Body: OrdersListContainer,
};
/**
 * Header order is the order here. `value` goes to the store and `title` only completes a
 * translation key, so they may differ, as with 'paid' and 'history'.
 */
const tabs = [
  {
    value: 'paymentsDue',
    title: 'paymentsDue',
    testID: 'orders_PaymentsDueTab',
    Body: PaymentsDueContainer,
  },
  ordersTab,
  { value: 'paid', title: 'history', testID: 'orders_HistoryTab', Body: PaidOrdersList },
];

/** The orders tab in its older layout: payments due, active orders, paid ones. */
export function OrderManagementContainer() {
  const dispatch = useDispatch();
  const store = useStore<StoreState>();
  const selectedValue = useSelector(getSelectedOrderTab);
  const errorMessage = useSelector(getTabErrorMessage);
  const roomForToast = useSelector(getRoomForToast);

  // The flag is read once after mounting, not subscribed to: one that turns on later logs nothing
  // until the tab is mounted again.
  useEffect(() => {
    if (getLogAmplitudeEvent(store.getState())) {
      ProductAnalytics.logEvent('Order Management - Check');
    }
  }, [store]);

  // The redesign may leave a tab that is not among these.
  const selected = tabs.find(({ value }) => value === selectedValue) ?? ordersTab;
  return (
    <TLErrorBoundary>
      <SafeAreaView edges={['top']} style={atoms.flx_i}>
        <SpokenTitle I18nId="tabBar.orders" />
        <View style={{ height: roomForToast }} />
        <TLTabHeader
          options={tabs.map((tab) => ({
            name: t(`orders.orderManagementContainer.${tab.title}`),
            testID: tab.testID,
            selected: tab === selected,
            onPress: () => dispatch(ordersTabSelected(tab.value)),
          }))}
        />
        <View style={[atoms.flx_i, atoms.jcc]}>
          {errorMessage ? (
            <OrdersFailure message={errorMessage} onTryAgain={() => dispatch(preloadOrders())} />
          ) : (
            <selected.Body />
          )}
        </View>
      </SafeAreaView>
    </TLErrorBoundary>
  );
}
