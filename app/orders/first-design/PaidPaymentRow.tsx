import { t } from '../../i18n/translator';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import type { PaymentScheduleRecord } from '../store/records';
import { AccentBar } from './AccentBar';
import { AmountBox } from './AmountBox';
import { ExpandableRowFrame } from './ExpandableRowFrame';
import { InstalmentLabel } from './InstalmentLabel';
import type { PaymentRow } from './PaymentRow';

/** An instalment of which nothing is owed any more. */
export function PaidPaymentRow({ schedule, isDownPayment, paymentUpFront, ...row }: PaymentRow) {
  return (
    <ExpandableRowFrame {...row} hasHistory={schedule.hasHistory} marginRight={atomSizes.mr5}>
      <AccentBar width={8} color={palette.primary} />
      <InstalmentLabel
        schedule={schedule}
        isDownPayment={isDownPayment}
        paymentUpFront={paymentUpFront}
      />
      <AmountBox money={schedule.summary.paid}>
        <TLText style={[atoms.f8, atoms.b, atoms.tc, atoms.secondary]}>
          {statusOf(schedule.summary)}
        </TLText>
      </AmountBox>
    </ExpandableRowFrame>
  );
}

/** What became of the payment, in a word. */
function statusOf({ paid, refundedInstallment }: PaymentScheduleRecord['summary']) {
  if (!paid || !refundedInstallment) return null;
  const received = paid.amount;
  const refunded = refundedInstallment.amount;
  if (received < 0 || refunded < 0) return null;
  const word = (name: string) => t(`orders.paymentSchedule.${name}`);
  if (refunded === 0) return word(received ? 'paid' : 'cancelled');
  return word(received === 0 || received === refunded ? 'refund' : 'partialRefund');
}
