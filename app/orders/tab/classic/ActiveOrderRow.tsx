/*
 * Draws one pressable order row whose figures come straight from the record it is given. A press
 * logs the shop's name, then opens the order by its id.
 */
import { memo } from 'react';
import { TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { isSkinnyPhone } from '../../../base/platformHelpers';
import { t } from '../../../i18n/translator';
import { ChevronIcon } from '../../../icons/IconIndex';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { formatMoney } from '../../../ui/format/money';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { OrderRowFrame } from '../../first-design/OrderRowHeader';
import { openOrder } from '../../openOrder';
import type { OrderRecord } from '../../store/records';

interface Props {
  /**
   * `memo` compares this by reference, so a changed order must come as a new object; one altered
   * in place would keep its old figures.
   */
  order: OrderRecord;
  testID: string;
}

/** An order that is still being paid: its price, and what remains of it. */
export const ActiveOrderRow = memo(function ActiveOrderRow({ order, testID }: Props) {
  // Without the fallback, an order with no summary could put the text of a missing value into the
  // template below.
  const owed = formatMoney(order.orderSummary?.owed) ?? '';
  const { fontScale } = useWindowDimensions();
  // At a font scale of 1.5 the amount stands alone, while exactly 1.3 still keeps the word after
  // it.
  const isNarrow = isSkinnyPhone || fontScale > 1.3;

  function open() {
    ProductAnalytics.logEventWithProps('Orders - Order Row Selected', {
      store: order.merchantInfo?.name,
    });
    openOrder(order.id);
  }

  return (
    <TouchableOpacity accessibilityRole="link" testID={testID} onPress={open}>
      <OrderRowFrame order={order} style={atoms.pa2}>
        <View style={[atoms.flx_row, atoms.aic]}>
          <View style={atoms.aife}>
            <TLText style={[atoms.f5, atoms.b]}>{formatMoney(priceOf(order))}</TLText>
            <TLText style={atoms.f7}>
              {isNarrow ? owed : `${owed} ${t('orders.orderContainer.remaining')}`}
            </TLText>
          </View>
          <ChevronIcon size={16} style={atoms.ml1} />
        </View>
      </OrderRowFrame>
    </TouchableOpacity>
  );
});

/**
 * A discount above zero switches to the reduced price: with 100 ordered, 10 off and 90 after it,
 * 90 is shown. A missing discount counts as 0 and leaves the order's own amount.
 */
function priceOf({ orderAmount, orderSummary }: OrderRecord) {
  const discount = orderSummary?.totalPromoDiscountAmount?.amount ?? 0;
  return discount > 0 ? orderSummary?.orderAmountAfterPromoDiscount : orderAmount;
}
