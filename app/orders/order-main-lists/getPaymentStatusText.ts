import { toCents } from '../../base/cents';
import { t } from '../../i18n/translator';
import { formatMoney } from '../../ui/format/money';
import { getPaidText } from '../getPaidText';
import type { PaymentScheduleRecord } from '../store/records';

/** What became of an instalment, in a word or two; nothing when the service didn't tell enough. */
export function getPaymentStatusText(
  summary: Partial<PaymentScheduleRecord['summary']>,
  overdue: boolean,
): string | undefined {
  if (!overdue) return getPaidText(summary);
  const { owedLateFee } = summary;
  const fee = owedLateFee ? toCents(owedLateFee.amount) : Number.NaN;
  if (!(fee >= 0)) return undefined;
  return t(`orders.paymentSchedule.${fee ? 'overdueIncFee' : 'overdue'}`, {
    amount: formatMoney(owedLateFee),
  });
}
