/*
 * Lists the instalments of an order in a bordered card, one `OrderMainScheduleRow` for each, in
 * the order given. Whether payment is deferred is worked out once from the whole list, so all rows
 * agree on how they word their dates.
 */
import { View } from 'react-native';
import { rounded } from '../../ui/theme/rounded';
import { atoms } from '../../ui/theme/theme';
import { orderUtils } from '../store/orderUtils';
import type { PaymentScheduleRecord } from '../store/records';
import { OrderMainScheduleRow } from './OrderMainScheduleRow';

interface Props {
  /** The earliest first. */
  paymentSchedules?: readonly PaymentScheduleRecord[];
  /**
   * Only handed on to the rows, which use it to word the date of a deferred instalment.
   */
  paymentUpFront?: boolean;
}

export function OrderMainScheduleList({ paymentSchedules, paymentUpFront }: Props) {
  // A missing list draws nothing, while an empty one still draws the card without rows.
  if (!paymentSchedules) return null;
  const isDeferred = orderUtils.checkHasDeferredPaymentSchedules(paymentSchedules) ?? false;
  return (
    <View style={card}>
      {paymentSchedules.map((payment, place) => (
        <OrderMainScheduleRow
          key={payment.id}
          payment={payment}
          isLast={place === 3}
          hasDeferredPaymentSchedules={isDeferred}
          paymentUpFront={paymentUpFront}
        />
      ))}
    </View>
  );
}

const card = [atoms.ba, atoms.b__gray80, rounded(12), { marginTop: 24 }];
