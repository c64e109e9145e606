/*
 * Draws the payment ring of an order with its date, store, price and rest to pay stacked inside. A
 * white band behind the ring covers the upper half of the area, so the ring straddles its edge.
 * The parts that depend on the store or the summary are left out when these are missing.
 */
import { View } from 'react-native';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney } from '../../ui/format/money';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { MerchantPrice } from '../MerchantPrice';
import type { OrderRecord } from '../store/records';
import { OrderMerchantName } from './OrderMerchantName';
import { PaymentProgressRing } from './PaymentProgressRing';

interface Props {
  order: OrderRecord;
  /** The instalment due next. */
  progress?: number | null;
}

/** What an order costs and what is left to pay, inside the ring of its instalments. */
export function OrderSummaryRing({ order, progress }: Props) {
  const { orderDate, merchantInfo, orderSummary } = order;
  // Formatted ahead of the markup so that an empty result leaves out the whole line.
  const price = formatMoney(priceOf(order));
  return (
    <View style={[atoms.aic, atoms.pv3]}>
      <View style={upperHalf} />
      <PaymentProgressRing progress={progress} height={atomSizes.h5} width={atomSizes.h5}>
        <TLText maxFontSizeMultiplier={1.3} style={atoms.f7}>
          {dateUtils.formatAsDate(orderDate)}
        </TLText>
        {merchantInfo && <OrderMerchantName name={merchantInfo.name} />}
        {price && <TLText style={[atoms.f2, atoms.b]}>{price}</TLText>}
        <MerchantPrice order={order} style={atoms.f8} />
        <TLSeparator width={32} height={2} color={palette.midGray} style={atoms.mv2} />
        {orderSummary && (
          <TLText
            maxFontSizeMultiplier={1.3}
            style={atoms.f7}
            I18nId="orders.orderDetails.remainingToPay"
            interpolationValues={{ money: formatMoney(orderSummary.owed) }}
          />
        )}
      </PaymentProgressRing>
    </View>
  );
}

/**
 * Takes the amount after discount as soon as a discount is given, even one of 0. An order of 80
 * with a discount of 20 shows 60; without a summary or discount it shows the order amount.
 */
function priceOf({ orderAmount, orderSummary }: OrderRecord) {
  const { totalPromoDiscountAmount, orderAmountAfterPromoDiscount } = orderSummary ?? {};
  return totalPromoDiscountAmount && totalPromoDiscountAmount.amount >= 0
    ? orderAmountAfterPromoDiscount
    : orderAmount;
}

/**
 * Taken out of the layout, so it adds no height, and rendered before the ring, so the ring is
 * painted over it.
 */
const upperHalf = [
  atoms.absolute,
  atoms.top_0,
  atoms.left_0,
  atoms.right_0,
  atoms.h_50,
  atoms.bg_white,
  atoms.bb,
  atoms.b__strokeGray,
];
