import { toCents } from '../../base/cents';
import { t } from '../../i18n/translator';
import { formatMoney } from '../../ui/format/money';
import type { Money, PaymentScheduleRecord } from '../store/records';

const inCents = ({ amount }: Money) => toCents(amount);
const isTold = (money?: Money): money is Money => Number.isFinite(money?.amount);

/** What became of an instalment, in a word or two; nothing when the service didn't tell enough. */
export function getPaymentStatusText(
  { paid, refundedInstallment, owedLateFee }: Partial<PaymentScheduleRecord['summary']>,
  overdue: boolean,
): string | undefined {
  if (!isTold(paid) || !isTold(refundedInstallment) || !isTold(owedLateFee)) return undefined;
  const word = (name: string) =>
    t(`orders.paymentSchedule.${name}`, { amount: formatMoney(owedLateFee) });

  if (overdue) {
    const fee = inCents(owedLateFee);
    if (fee < 0) return undefined;
    return word(fee ? 'overdueIncFee' : 'overdue');
  }
  const received = inCents(paid);
  const refunded = inCents(refundedInstallment);
  if (received === 0 && refunded === 0) return word('cancelled');
  if (received <= 0 || refunded < 0) return undefined;
  if (refunded === 0) return word('paid');
  return word(refunded === received ? 'refund' : 'partialRefund');
}
