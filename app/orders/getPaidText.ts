import { toCents } from '../base/cents';
import { t } from '../i18n/translator';
import type { Money, PaymentScheduleRecord } from './store/records';

const centsOf = (money?: Money) => (money ? toCents(money.amount) : Number.NaN);

/** What became of an instalment of which nothing is owed, in a word; nothing when the service didn't tell enough. */
export function getPaidText({
  paid,
  refundedInstallment,
}: Partial<PaymentScheduleRecord['summary']>): string | undefined {
  const received = centsOf(paid);
  const refunded = centsOf(refundedInstallment);
  if (!(received >= 0 && refunded >= 0)) return undefined;
  const word = (name: string) => t(`orders.paymentSchedule.${name}`);
  if (refunded === 0) return word(received ? 'paid' : 'cancelled');
  return word(received === 0 || received === refunded ? 'refund' : 'partialRefund');
}
