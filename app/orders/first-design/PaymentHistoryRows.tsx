/*
 * Lists the events of one instalment as rows of date, description and amount. The type of the
 * event decides both the colour and the sign: a type found in `credits` gets the primary colour
 * and a leading minus. `describe` supplies the text from the translations and adds the card digits
 * for an instalment paid by card. The component keeps no state and draws the events in the order
 * the record holds them.
 */
import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { PaymentHistoryEvent, PaymentScheduleRecord } from '../store/records';

/** In the consumer's favour. The others are charges. */
const credits = [
  'CARD_INSTALMENT_PAYMENT',
  'COLLECTION_INSTALMENT_PAYMENT',
  'CARD_LATE_FEE_PAYMENT',
  'MERCHANT_REFUND',
  'INSTALMENT_REFUND',
  'LATE_FEE_REFUND',
  'TOLVENAR_INSTALMENT_REFUND',
  'TOLVENAR_LATE_FEE_REFUND',
  'DONATION_COLLECTED',
];

/** What happened to an instalment, the oldest first. */
export const PaymentHistoryRows = ({ schedule }: { schedule: PaymentScheduleRecord }) => (
  <View style={[atoms.bg_offBlack, atoms.pv2]}>
    {Object.entries(schedule.events).map(([place, event]) => {
      // A type missing from the list counts as a charge, so a new kind of credit must be added
      // there or it loses its minus.
      const isCredit = credits.includes(event.type);
      return (
        <View key={place} style={atoms.flx_row}>
          <View style={[cell, atoms.w_25]}>
            <TLText style={[atoms.f8, atoms.midGray]}>
              {dateUtils.formatAsDate(event.created)}
            </TLText>
          </View>
          <View style={[cell, line, atoms.w_50]}>
            <TLText numberOfLines={1} style={[atoms.f7, isCredit ? atoms.primary : atoms.midGray]}>
              {describe(event)}
            </TLText>
          </View>
          <View style={[cell, line, atoms.w_25]}>
            <TLText style={[atoms.f7, isCredit ? atoms.primary : atoms.white]}>
              {isCredit && '-'}
              {formatMoney(event.amount)}
            </TLText>
          </View>
        </View>
      );
    })}
  </View>
);

/** "Payment ************1234" */
function describe({ type, description = '' }: PaymentHistoryEvent) {
  const kind = t(`orders.paymentHistory.${type}`, { defaultValue: '' });
  if (type !== 'CARD_INSTALMENT_PAYMENT') return kind;
  // Takes out the card brand only: "VISA ************1234" leaves "************1234" behind the
  // kind.
  return `${kind} ${description.replace(/VISA|MASTERCARD/, '').trim()}`;
}

/**
 * Both styles stand below the component, which reads them only when it draws, after the module has
 * been evaluated.
 */
const cell = [atoms.jcc, atoms.ph2, atoms.pv1];
const line = [atoms.bl, atoms.b__modalGray];
