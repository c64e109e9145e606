import type { PaymentScheduleRecord } from '../store/records';
import { PaymentScheduleItem } from './PaymentScheduleItem';

interface Props {
  /** Of one order, the earliest first. */
  paymentSchedules?: readonly PaymentScheduleRecord[];
  isInStoreCard?: boolean;
  paymentUpFront?: boolean;
  countryCode: string;
}

export function PaymentScheduleList({
  paymentSchedules = [],
  isInStoreCard = false,
  paymentUpFront,
  countryCode,
}: Props) {
  // Two that are due on the same day are both marked.
  const next = paymentSchedules.find(({ nextDue }) => nextDue);
  return paymentSchedules.map((schedule) => (
    <PaymentScheduleItem
      key={schedule.id}
      schedule={schedule}
      isNext={schedule === next}
      isDownPayment={isInStoreCard && countryCode === 'US' && schedule.installmentOrder === 1}
      paymentUpFront={paymentUpFront}
    />
  ));
}
