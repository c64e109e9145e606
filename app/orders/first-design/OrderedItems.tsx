import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { formatMoney } from '../../ui/format/money';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { atoms, palette } from '../../ui/theme/theme';
import { TwoColumns } from '../order-main-lists/TwoColumns';
import { inOrder, type OrderRecord } from '../store/records';
import { isPriceAdjusted } from './isPriceAdjusted';

/** What was bought and, where something changed the price, how it is made up. */
export const OrderedItems = ({ order }: { order: OrderRecord }) => (
  <View style={[atoms.bg_black, atoms.ph3, atoms.pt2, atoms.pb4]}>
    <TwoColumns
      left={t('orders.orderDetails.item')}
      right={t('orders.orderDetails.quantity')}
      style={[atoms.white, atoms.b]}
    />
    {Object.entries(order.orderItems ?? {}).map(([place, { name, quantity }]) => (
      <TwoColumns key={place} left={name} right={quantity} style={atoms.white} />
    ))}
    {isPriceAdjusted(order) && <PriceBreakdown order={order} />}
  </View>
);

function PriceBreakdown({ order }: { order: OrderRecord }) {
  const { orderItems, orderAmount, orderSummary } = order;
  const donation = orderSummary?.donation?.amount;
  const promotion = orderSummary?.totalPromoDiscountAmount;
  const count = inOrder(orderItems).reduce((sum, { quantity }) => sum + quantity, 0) || 1;
  const subtotal = (name: string) => t(`orders.orderDetails.subtotal.${name}`);
  return (
    <>
      <TLSeparator color={palette.white} style={atoms.mt3} />
      <TwoColumns
        left={`${subtotal('subtotal')} - ${count} ${subtotal(count > 1 ? 'items' : 'item')}`}
        right={formatMoney(orderAmount)}
        style={atoms.white}
      />
      {donation && donation.amount > 0 && (
        <TwoColumns
          left={t('orders.orderDetail.donation')}
          right={formatMoney(donation)}
          style={atoms.white}
        />
      )}
      {promotion && promotion.amount > 0 && (
        <TwoColumns
          left={t('orders.orderDetail.promo')}
          right={`-${formatMoney(promotion)}`}
          style={atoms.white}
        />
      )}
      <TwoColumns
        left={t('orders.orderDetails.totalAmountPayable')}
        right={formatMoney(orderSummary?.orderAmountAfterPromoDiscount)}
        style={[atoms.white, atoms.b]}
      />
    </>
  );
}
