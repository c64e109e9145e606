/*
 * Draws one line of an instalment's history: the date, what happened, and the amount. The height
 * is a hook of its own because `OrderMainScheduleRow` multiplies it by the number of events to
 * know how far to open, so a row must not be taller or shorter than it says.
 */
import { useWindowDimensions, View } from 'react-native';
import { t } from '../../i18n/translator';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { PaymentHistoryEvent } from '../store/records';

/** It holds two lines, also where the phone enlarges them. */
export const useHistoryRowHeight = () => 34 * useWindowDimensions().fontScale;

/**
 * Event types whose amount gets a minus sign in front. A type left out here is shown like a
 * payment.
 */
const refunds = [
  'MERCHANT_REFUND',
  'INSTALMENT_REFUND',
  'LATE_FEE_REFUND',
  'TOLVENAR_INSTALMENT_REFUND',
  'TOLVENAR_LATE_FEE_REFUND',
];

/** Something that happened to an instalment. */
export const OrderMainHistoryRow = ({ history }: { history: PaymentHistoryEvent }) => (
  <View style={[line, { height: useHistoryRowHeight() }]}>
    <TLText style={[text, atoms.flx_3]}>{dateUtils.formatAsOrderDate(history.created)}</TLText>
    <TLText style={[text, atoms.flx_3]} numberOfLines={2}>
      {t(`orders.paymentHistory.${history.type}`, { defaultValue: '' })}
      {history.type === 'CARD_INSTALMENT_PAYMENT' && `  ${cardOf(history)}`}
    </TLText>
    <TLText style={[text, atoms.flx_2, atoms.tr]}>
      {refunds.includes(history.type) && '-'}
      {formatMoney(history.amount)}
    </TLText>
  </View>
);

/**
 * The last six characters of the description, with dots for asterisks: "****1234" becomes
 * "••1234". A shorter description is kept whole, and an undefined one gives an empty string.
 */
const cardOf = ({ description = '' }: PaymentHistoryEvent) =>
  description.slice(-6).replaceAll('*', '•');

const line = [atoms.flx_row, atoms.aic, atoms.ph3, atoms.bg_secondary, { columnGap: 8 }];
/**
 * Two lines of 15 take 30 of the row's 34 points; raising `lineHeight` means raising the row's
 * height too.
 */
const text = [atoms.white, { fontSize: 12, lineHeight: 15 }];
