import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { formatMoney } from '../../ui/format/money';
import { LineSeparator } from '../../ui/layout/LineSeparator';
import { atoms } from '../../ui/theme/theme';
import { inOrder, type OrderRecord } from '../store/records';
import { TwoColumns } from './TwoColumns';

/** What was bought, and how its price is made up. */
export function ItemsAndTotals({ order }: { order: OrderRecord }) {
  const { orderItems = {}, orderAmount, orderSummary } = order;
  const donation = orderSummary?.donation?.amount;
  const promotion = orderSummary?.totalPromoDiscountAmount;
  return (
    <>
      <TwoColumns
        left={t('orders.orderDetails.item')}
        right={t('orders.orderDetails.quantity')}
        style={atoms.b}
      />
      {Object.entries(orderItems).map(([place, { name, quantity }]) => (
        <TwoColumns key={place} left={name} right={quantity} />
      ))}
      <View style={atoms.mt3}>
        <LineSeparator />
      </View>
      <TwoColumns left={subtotalOf(order)} right={formatMoney(orderAmount)} />
      {donation && donation.amount > 0 && (
        <TwoColumns left={t('orders.orderDetail.donation')} right={formatMoney(donation)} />
      )}
      {promotion && promotion.amount > 0 && (
        <TwoColumns left={t('orders.orderDetail.promo')} right={`-${formatMoney(promotion)}`} />
      )}
      <TwoColumns
        left={t('orders.orderDetails.totalAmountPayable')}
        right={formatMoney(orderSummary?.orderAmountAfterPromoDiscount)}
        style={atoms.b}
      />
    </>
  );
}

/** "Subtotal - 2 items" */
function subtotalOf({ orderItems }: OrderRecord) {
  const count = inOrder(orderItems).reduce((sum, { quantity }) => sum + quantity, 0) || 1;
  const text = (name: string) => t(`orders.orderDetails.subtotal.${name}`);
  return `${text('subtotal')} - ${count} ${text(count > 1 ? 'items' : 'item')}`;
}
