/*
 * Works out which amount and state an order shows and hands them to the shared parts of a row. The
 * order's summary decides between paid and owed, the instalment sets the progress, and the pending
 * check goes to both RowLink and RowAmount. A press logs the event and then opens the order.
 */
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { ChevronIconThin } from '../../../../icons/IconIndex';
import { ProductAnalytics } from '../../../../services/analytics/ProductAnalytics';
import { getGhostCardFinalizedOrderDelayHours } from '../../../../services/flags/store/selectors';
import { palette } from '../../../../ui/theme/theme';
import { openOrder } from '../../../openOrder';
import { orderUtils } from '../../../store/orderUtils';
import type { OrderRecord, PaymentScheduleRecord } from '../../../store/records';
import { OrderSummaryRow } from './OrderSummaryRow';
import { RowAmount } from './RowAmount';
import { RowLink } from './RowLink';

interface Props {
  order: OrderRecord;
  /** The first one that is owed. */
  instalment?: PaymentScheduleRecord;
}

/** An order and what remains to be paid of it. */
export const OrdersListRow = memo(function OrdersListRow({ order, instalment }: Props) {
  const pendingDelayHours = useSelector(getGhostCardFinalizedOrderDelayHours);
  // An order without a summary leaves both undefined: it doesn't count as paid, and RowAmount gets
  // no money.
  const { owed, paid } = order.orderSummary ?? {};
  // Only an owed amount of exactly 0 is paid. With 0 owed and 120 paid the row shows 120, with 30
  // owed it shows 30.
  const isPaid = owed?.amount === 0;
  const isPending = orderUtils.isGhostCardPendingOrder(order, pendingDelayHours);

  function open() {
    ProductAnalytics.logEventWithProps('Orders - Order Row Selected - V2', {
      store: order.merchantInfo?.name,
      vimroEligible: instalment?.isVimroEligible,
    });
    openOrder(order.id);
  }

  return (
    <RowLink hasButton={isPending} onPress={open}>
      <OrderSummaryRow order={order} activePaymentSchedule={instalment}>
        <RowAmount
          order={order}
          money={isPaid ? paid : owed}
          isPaid={isPaid}
          isPending={isPending}
        />
        <ChevronIconThin size={20} color={palette.midGray} />
      </OrderSummaryRow>
    </RowLink>
  );
});
