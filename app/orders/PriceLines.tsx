/*
 * Lays out the sums of an order as rows of two columns: the subtotal, then donation and promotion
 * where there are any, then the total payable. The subtotal row takes its label from subtotalOf,
 * which counts the goods, while the amounts come from the order and its optional summary.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { inOrder } from '../base/responseNormalizers';
import { t } from '../i18n/translator';
import { formatMoney } from '../ui/format/money';
import { atoms } from '../ui/theme/theme';
import type { OrderRecord } from './store/records';
import { TwoColumns } from './TwoColumns';

interface Props {
  order: OrderRecord;
  style?: StyleProp<TextStyle>;
  /** Of the last line. */
  totalStyle?: StyleProp<TextStyle>;
}

/** How an order's price is made up. */
export function PriceLines({ order, style, totalStyle = atoms.b }: Props) {
  const { orderAmount, orderSummary } = order;
  // Both optional amounts may be missing, and their rows also stay away at zero. The promotion
  // arrives as a positive number and gets its minus sign in the markup.
  const donation = orderSummary?.donation?.amount;
  const promotion = orderSummary?.totalPromoDiscountAmount;
  return (
    <>
      <TwoColumns left={subtotalOf(order)} right={formatMoney(orderAmount)} style={style} />
      {donation && donation.amount > 0 && (
        <TwoColumns
          left={t('orders.orderDetail.donation')}
          right={formatMoney(donation)}
          style={style}
        />
      )}
      {promotion && promotion.amount > 0 && (
        <TwoColumns
          left={t('orders.orderDetail.promo')}
          right={`-${formatMoney(promotion)}`}
          style={style}
        />
      )}
      <TwoColumns
        left={t('orders.orderDetails.totalAmountPayable')}
        right={formatMoney(orderSummary?.orderAmountAfterPromoDiscount)}
        style={totalStyle}
      />
    </>
  );
}

/** "Subtotal - 2 items" */
function subtotalOf({ orderItems }: OrderRecord) {
  // Quantities are added up, not rows: two items with quantities 2 and 1 give "3 items". A sum of
  // 0, as from an empty list, becomes 1, so the label falls back to the singular.
  const count = inOrder(orderItems).reduce((sum, { quantity }) => sum + quantity, 0) || 1;
  const text = (name: string) => t(`orders.orderDetails.subtotal.${name}`);
  return `${text('subtotal')} - ${count} ${text(count > 1 ? 'items' : 'item')}`;
}
