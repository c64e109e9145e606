/*
 * Shows the active orders page by page, or a notice in their place while the consumer is under an
 * arrangement. useOrderPages holds the loading state, PagedOrders turns it into a failure, a
 * spinner, rows or the empty view, and the pieces passed in give each of these its look.
 */
import { useSelector } from 'react-redux';
import { t } from '../../../i18n/translator';
import { getShowInternalHardship } from '../../../profile/store/consumerFlagSelectors';
import { TLActivityIndicator } from '../../../ui/loading/TLActivityIndicator';
import { PagedOrders } from '../shared/PagedOrders';
import { useOrderPages } from '../shared/useOrderPages';
import { ActiveOrderRow } from './ActiveOrderRow';
import { InternalHardshipNotice } from './InternalHardshipNotice';
import { NoOrdersIllustration } from './NoOrdersIllustration';
import { OrdersEmptyList } from './OrdersEmptyList';

/** The orders that are still being paid, the newest first. */
export function OrdersListContainer() {
  // Called ahead of the early return below, since React needs the same hooks in every render.
  const pages = useOrderPages('ACTIVE');
  const isUnderArrangement = useSelector(getShowInternalHardship);

  if (isUnderArrangement) return <InternalHardshipNotice />;
  return (
    <PagedOrders
      pages={pages}
      testID="ordersListContainer_FlatList"
      renderRow={(order, index) => (
        <ActiveOrderRow order={order} testID={`ordersListContainer_OrderRow:${index}`} />
      )}
      empty={<OrdersEmptyList header={t('emptyList.header')} picture={<NoOrdersIllustration />} />}
      spinner={<TLActivityIndicator style={{ width: 30 }} />}
    />
  );
}
