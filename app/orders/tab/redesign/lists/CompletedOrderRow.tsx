/*
 * Composes a row that opens its order when pressed, with the price and a chevron as the right end
 * of OrderSummaryRow.
 */
import { memo } from 'react';
import { ChevronIconThin } from '../../../../icons/IconIndex';
import { palette } from '../../../../ui/theme/theme';
import { openOrder } from '../../../openOrder';
import type { OrderRecord } from '../../../store/records';
import { completedPrice } from '../../shared/completedPrice';
import { OrderSummaryRow } from './OrderSummaryRow';
import { RowAmount } from './RowAmount';
import { RowLink } from './RowLink';

/** An order that is paid off, with what it cost. */
export const CompletedOrderRow = memo(function CompletedOrderRow({
  order,
}: {
  /**
   * Compared by reference through memo: the list may render again without this row, unless the
   * order object is replaced.
   */
  order: OrderRecord;
}) {
  // No instalment is passed on, so OrderSummaryRow shows the checked progress and the date of the
  // order.
  return (
    <RowLink onPress={() => openOrder(order.id)}>
      <OrderSummaryRow order={order}>
        <RowAmount order={order} money={completedPrice(order)} isPaid />
        <ChevronIconThin size={20} color={palette.midGray} />
      </OrderSummaryRow>
    </RowLink>
  );
});
