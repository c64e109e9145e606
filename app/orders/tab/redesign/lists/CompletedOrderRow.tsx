import { memo } from 'react';
import { ChevronIconThin } from '../../../../icons/IconIndex';
import { palette } from '../../../../ui/theme/theme';
import type { OrderRecord } from '../../../store/records';
import { OrderSummaryRow } from './OrderSummaryRow';
import { RowAmount } from './RowAmount';
import { RowLink } from './RowLink';
import { useOpenOrder } from './useOpenOrder';

/** An order that is paid off, with what it cost. */
export const CompletedOrderRow = memo(function CompletedOrderRow({
  order,
}: {
  order: OrderRecord;
}) {
  const openOrder = useOpenOrder();
  return (
    <RowLink onPress={() => openOrder(order, { paymentSchedules: [], orderPaid: true })}>
      <OrderSummaryRow order={order}>
        <RowAmount order={order} money={order.orderAmount} isPaid />
        <ChevronIconThin size={20} color={palette.midGray} />
      </OrderSummaryRow>
    </RowLink>
  );
});
