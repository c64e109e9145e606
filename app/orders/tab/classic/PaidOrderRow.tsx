/*
 * Draws a paid order as a row with its price and a check mark; a press anywhere on it opens the
 * order.
 */
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { CheckIcon } from '../../../icons/IconIndex';
import { formatMoney } from '../../../ui/format/money';
import { TLText } from '../../../ui/text/TLText';
import { atoms, palette } from '../../../ui/theme/theme';
import { OrderRowFrame } from '../../first-design/OrderRowHeader';
import { openOrder } from '../../openOrder';
import type { OrderRecord } from '../../store/records';
import { completedPrice } from '../shared/completedPrice';

interface Props {
  /**
   * Passed in whole, unlike in the row of an owed instalment, so no lookup can fail here.
   */
  order: OrderRecord;
  testID: string;
}

/** An order that is paid off, with its price. */
export const PaidOrderRow = memo(function PaidOrderRow({ order, testID }: Props) {
  // The price is the full one: an order of 80.00 with a discount of 10.00 reads $80.00, as the
  // tests expect.
  return (
    <TouchableOpacity accessibilityRole="link" testID={testID} onPress={() => openOrder(order.id)}>
      <OrderRowFrame order={order} style={atoms.pa2}>
        <TLText style={[atoms.f5, atoms.b]}>{formatMoney(completedPrice(order))}</TLText>
        <View style={[atoms.flx_row, atoms.aic]}>
          <TLText style={atoms.f7}>{'Paid '}</TLText>
          <CheckIcon size={16} color={palette.primary} checkColor={palette.black} />
        </View>
      </OrderRowFrame>
    </TouchableOpacity>
  );
});
