import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { dateUtils } from '../ui/format/dateUtils';
import type { RepaymentContract } from './store/records';

dayjs.extend(advancedFormat);

/** "5th March 2024"; nothing when the first instalment is taken at the purchase. */
export const laterFirstPayment = (contract?: RepaymentContract | null) =>
  contract?.paymentUpFront === false
    ? dateUtils.formatAs(contract.paymentDates?.[0], 'Do MMMM YYYY')
    : undefined;
