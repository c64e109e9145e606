/*
 * Connects the pages of INACTIVE orders with the list that draws them. PagedOrders receives the
 * pages from useOrderPages, along with the row, the separator and what to show while loading. The
 * hook is called inside the JSX, so that element must not become conditional.
 */
import { SafeAreaView } from '../../../../platform/SafeAreaView';
import { LineSeparator } from '../../../../ui/layout/LineSeparator';
import { TLActivityIndicator } from '../../../../ui/loading/TLActivityIndicator';
import { TLText } from '../../../../ui/text/TLText';
import { atomSizes, atoms } from '../../../../ui/theme/theme';
import { PagedOrders } from '../../shared/PagedOrders';
import { useOrderPages } from '../../shared/useOrderPages';
import { CompletedOrderRow } from './CompletedOrderRow';
import { listFrame } from './FramedRows';
import { OrdersLoadingRows } from './OrdersLoadingRows';

/** All orders that are paid off, the newest first. */
export const CompletedOrdersScreen = () => (
  <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.ph3]}>
    <TLText accessibilityRole="header" I18nId="orders.ordersManagement.completed" style={title} />
    <PagedOrders
      pages={useOrderPages('INACTIVE')}
      renderRow={(order) => <CompletedOrderRow order={order} />}
      Separator={LineSeparator}
      loading={<OrdersLoadingRows list="completedOrders" />}
      spinner={<TLActivityIndicator />}
      style={list}
    />
  </SafeAreaView>
);

/**
 * The text is smaller than its line: an h2 of 24 would give a font size of 19.92 in a line of 24.
 */
const title = [atoms.b, atoms.mv3, { fontSize: 0.83 * atomSizes.h2, lineHeight: atomSizes.h2 }];
/**
 * Without growth the frame ends below the last row when there are few orders.
 */
const list = [listFrame, atoms.mb3, { flexGrow: 0 }];
