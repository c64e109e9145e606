/*
 * Shows the active orders above a short history, or NoOrders when both lists are empty and nothing
 * is being fetched. It dispatches nothing and draws what the store holds at the moment. OrderRows
 * frames either list and finds the instalment that each row needs.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getShowInternalHardship } from '../../../../profile/store/consumerFlagSelectors';
import { TLActivityIndicator } from '../../../../ui/loading/TLActivityIndicator';
import { atoms } from '../../../../ui/theme/theme';
import type { OrderRecord } from '../../../store/records';
import {
  getHasDoneFirstFetch,
  getIsFetching,
  getOrdersWithFilter,
  getOwingPaymentSchedules,
} from '../../../store/selectors';
import { FramedRows } from './FramedRows';
import { NoOrders } from './NoOrders';
import { OrdersListRow } from './OrdersListRow';
import { OrdersLoadingRows } from './OrdersLoadingRows';
import { OrdersSectionHeader } from './OrdersSectionHeader';

/**
 * The most rows the history shows. With 5 completed orders there is no way to see all, with 6
 * there are five rows and that way.
 */
const HISTORY = 5;

/** What is still being paid, and the newest orders that are paid off. */
export function OrdersListV2() {
  const active = useSelector(getOrdersWithFilter('ACTIVE'));
  const completed = useSelector(getOrdersWithFilter('INACTIVE'));
  const isFetching = useSelector(getIsFetching);
  // The placeholder rows show only during a fetch before the first one is done. Later fetches show
  // the spinner alone, and that only below active orders.
  const hasLoaded = useSelector(getHasDoneFirstFetch);
  const isUnderArrangement = useSelector(getShowInternalHardship);

  // Without the check for a fetch, a consumer whose orders are still loading would be told that
  // there are none.
  if (!isFetching && !active.length && !completed.length) return <NoOrders />;
  // Under an arrangement the active orders are left out, and the header of the history is told
  // that no orders stand above it.
  const showsActive = active.length > 0 && !isUnderArrangement;
  return (
    <>
      {showsActive && (
        <>
          <OrdersSectionHeader I18nId="orders.ordersManagement.activeOrders" />
          <OrderRows orders={active} />
          <View style={spinnerPlace}>{isFetching && <TLActivityIndicator style={spinner} />}</View>
        </>
      )}
      {completed.length > 0 && (
        <>
          <OrdersSectionHeader
            I18nId="orders.ordersManagement.history"
            isBelowOrders={showsActive}
            showSeeAll={completed.length > HISTORY}
          />
          <OrderRows orders={completed.slice(0, HISTORY)} />
        </>
      )}
      {isFetching && !hasLoaded && <OrdersLoadingRows list="orderHistory" />}
    </>
  );
}

function OrderRows({ orders }: { orders: readonly OrderRecord[] }) {
  const owed = useSelector(getOwingPaymentSchedules);
  // Sorting is harmless to the store, as filter has made a new array. Owed instalments 3 and 2 of
  // an order give 2. An order that owes none gives undefined, and its row then shows the checked
  // progress.
  const firstOwed = (orderId: string) =>
    Object.values(owed)
      .filter((instalment) => instalment.orderId === orderId)
      .sort((one, other) => one.installmentOrder - other.installmentOrder)[0];
  return (
    <FramedRows>
      {orders.map((order) => (
        <OrdersListRow key={order.id} order={order} instalment={firstOwed(order.id)} />
      ))}
    </FramedRows>
  );
}

// There also without the spinner: what lies below must not jump with each request.
const spinnerPlace = [atoms.aic, atoms.jcc, { height: 40 }];
const spinner = { width: 28 };
