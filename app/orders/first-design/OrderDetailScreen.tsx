/*
 * Shows the details of an order handed over by the route: price and rest to pay, payment method or
 * paid banner, addresses, and the goods. The order is the snapshot from the route, apart from the
 * payment method, which prefers the store's current state. A completion date replaces the card row
 * with the banner, since a paid order has no method left to change.
 */
import type { Dayjs } from 'dayjs';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney } from '../../ui/format/money';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { OrderRecord } from '../store/records';
import { getOrderItemById } from '../store/selectors';
import { DeliveryAndContact } from './DeliveryAndContact';
import { isPriceAdjusted } from './isPriceAdjusted';
import { OrderCardInfo } from './OrderCardInfo';
import { OrderedItems } from './OrderedItems';
import { OrderRowHeader } from './OrderRowHeader';

/**
 * Merges this screen's parameters into the global table of routes, which
 * ScreenProps<'orderDetail'> reads. They are optional, so the screen has to cope without an order.
 */
declare global {
  interface RouteParameters {
    orderDetail: {
      /** Shown as it was when the screen was opened. */
      order?: OrderRecord;
      /** Stands in the header. */
      title?: string;
      /** When it was paid off. */
      completionDate?: Dayjs;
      isTolvenarCardEnabled?: boolean;
    };
  }
}

/** What was bought, where it goes, and how to reach the store. */
export function OrderDetailScreen({
  order,
  completionDate,
  isTolvenarCardEnabled,
}: ScreenProps<'orderDetail'>) {
  // Changed from here, the method must not show as it was.
  const card = useSelector(getOrderItemById(order?.id))?.orderPayment ?? order?.orderPayment;
  // Has to follow the selector above, which is a hook and must run even without an order.
  if (!order) return null;
  // The channel serves to leave out the list of goods, which happens for an in-store card order
  // while the card feature is enabled.
  const { orderAmount, orderSummary, channel } = order;
  // An adjusted price shows the amount after the discount: 100 less a discount of 10 appears as
  // 90. An unadjusted one shows the plain order amount, here 100.
  const price = isPriceAdjusted(order) ? orderSummary?.orderAmountAfterPromoDiscount : orderAmount;
  return (
    <TLLoadingContainer scroll style={[atoms.pa0, atoms.bg_lightGray]}>
      <OrderRowHeader order={order} style={[atoms.bg_white, atoms.pa3]}>
        <TLText testID="orderDetail_OrderAmount" style={[atoms.f3, atoms.b]}>
          {formatMoney(price)}
        </TLText>
        {orderSummary && (
          <TLText
            style={[atoms.f7, atoms.b, atoms.secondary]}
            I18nId="orders.orderDetails.remainingToPay"
            interpolationValues={{ money: formatMoney(orderSummary.owed) }}
          />
        )}
      </OrderRowHeader>
      {completionDate ? (
        <TLText style={banner}>
          {t('orders.orderDetails.completeOrderPaid')} :{' '}
          {dateUtils.formatAsLongDate(completionDate).toUpperCase()}
        </TLText>
      ) : (
        <OrderCardInfo card={card} orderNumber={order.id} />
      )}
      <DeliveryAndContact order={order} />
      {!(channel === 'IN_STORE_CARD' && isTolvenarCardEnabled) && <OrderedItems order={order} />}
    </TLLoadingContainer>
  );
}

const banner = [atoms.bg_primary, atoms.f7, atoms.tc, atoms.pa2, { letterSpacing: 1.1 }];
