/*
 * Writes two lines about an instalment: its name, or the down payment's, and below it the due date
 * or a text standing in for one. The styles passed in come last, so they override the defaults.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { inOrder } from '../../base/responseNormalizers';
import { t } from '../../i18n/translator';
import { dateUtils } from '../../ui/format/dateUtils';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { instalmentName } from '../instalmentName';
import type { PaymentScheduleRecord } from '../store/records';

interface Props {
  schedule: PaymentScheduleRecord;
  /** "DUE" before the date. */
  isOwed?: boolean;
  isDownPayment?: boolean;
  paymentUpFront?: boolean;
  nameStyle?: StyleProp<TextStyle>;
  dateStyle?: StyleProp<TextStyle>;
}

/** Which instalment it is, and of which day. */
export const InstalmentLabel = ({
  schedule,
  isOwed = false,
  isDownPayment = false,
  paymentUpFront,
  nameStyle,
  dateStyle,
}: Props) => (
  <View style={[atoms.flx_i, atoms.pv3, { paddingLeft: 20 }]}>
    <TLText semibold style={[atoms.f6, nameStyle]}>
      {isDownPayment ? t('orders.installmentPayment.downPayment') : nameOf(schedule)}
    </TLText>
    <TLText semibold style={[atoms.f7, atoms.darkGray, dateStyle]}>
      {dayOf(schedule, isOwed, paymentUpFront)}
    </TLText>
  </View>
);

/**
 * Not reached for a down payment, whose label therefore never carries the donation.
 */
function nameOf({ installmentOrder, events }: PaymentScheduleRecord) {
  // The donation is looked for on the first instalment alone; a DONATION_COLLECTED event on the
  // second adds nothing to its name.
  const hasDonation =
    installmentOrder === 1 && inOrder(events).some(({ type }) => type === 'DONATION_COLLECTED');
  return `${instalmentName(installmentOrder)}${hasDonation ? ' + donation' : ''}`;
}

function dayOf(
  { installmentOrder, dueDate }: PaymentScheduleRecord,
  isOwed: boolean,
  paymentUpFront?: boolean,
) {
  // Without a due date the text depends on the instalment's number and on paymentUpFront, and
  // isOwed has no effect. This is the one case in which paymentUpFront matters.
  if (!dueDate) {
    return dateUtils.convertChargeAtShipInstallmentDateToText(installmentOrder, paymentUpFront);
  }
  const day = dateUtils.formatAsDate(dueDate).toUpperCase();
  return isOwed ? `${t('orders.due')} ${day}` : day;
}
