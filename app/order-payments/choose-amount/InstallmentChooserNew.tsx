import { StyleSheet, View } from 'react-native';
import { t } from '../../i18n/translator';
import type { OrderRecord, PaymentScheduleRecord } from '../../orders/store/records';
import { TLCheckbox } from '../../ui/choice/TLCheckbox';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { rounded } from '../../ui/theme/rounded';
import { atoms, palette } from '../../ui/theme/theme';
import { instalmentLabel } from './instalmentLabel';
import { SelectionError } from './SelectionError';
import type { Instalments, Ticks } from './ticks';

interface Props {
  title: string;
  order: OrderRecord;
  unpaidPaymentSchedules: Instalments;
  countryCode?: string | null;
  ticks: Ticks;
  showsError: boolean;
  onFlip: (place: number) => void;
}

/** The redesign's list of instalments. The screen keeps the ticks. */
export const InstallmentChooserNew = ({
  title,
  order,
  unpaidPaymentSchedules,
  countryCode,
  ticks,
  showsError,
  onFlip,
}: Props) => (
  <>
    <TLText accessibilityRole="header" style={[atoms.f3, atoms.b, atoms.mb3]}>
      {title}
    </TLText>
    <View style={[atoms.ba, atoms.b__gray80, rounded(12)]}>
      {unpaidPaymentSchedules.map((instalment, place) => {
        const label = instalmentLabel(instalment, order, countryCode);
        const note = overdueNoteOf(instalment);
        return (
          <View key={instalment.id} style={[row, place > 0 && divided]}>
            <TLCheckbox
              accessibilityLabel={label}
              selected={ticks[place]}
              checkboxBorderColor={palette.gray70}
              checkboxSelectedBorderColor={palette.black}
              checkboxSelectedColor={palette.black}
              containerStyle={[atoms.pl3, atoms.pr2, atoms.pv3]}
              onPress={() => onFlip(place)}
            />
            <View style={[atoms.flx_grow, atoms.mr2, { maxWidth: '50%' }]}>
              <View aria-hidden>
                <TLText style={[atoms.f5, atoms.b]}>{label}</TLText>
              </View>
              <TLText style={[atoms.f7, instalment.overdue ? atoms.accessory5 : atoms.gray40]}>
                {dateUtils.formatAsDate(instalment.dueDate)}
              </TLText>
            </View>
            <View style={[atoms.flx_grow, { flexShrink: 1 }]}>
              <TLText style={[atoms.f5, atoms.b, atoms.tr]}>
                {formatMoney(instalment.summary.owed)}
              </TLText>
              {note && <TLText style={[atoms.f7, atoms.accessory5, atoms.tr]}>{note}</TLText>}
            </View>
          </View>
        );
      })}
    </View>
    {showsError && <SelectionError />}
  </>
);

function overdueNoteOf({ overdue, summary: { owedLateFee } }: PaymentScheduleRecord) {
  if (!overdue || !owedLateFee) return undefined;
  return owedLateFee.amount > 0
    ? t('orders.paymentSchedule.overdueIncFee', { amount: formatMoney(owedLateFee) })
    : t('orders.paymentSchedule.overdue');
}

const row = [atoms.flx_row, atoms.aic, atoms.pr3, atoms.pv2, { minHeight: 64 }];
const divided = [atoms.b__gray80, { borderTopWidth: StyleSheet.hairlineWidth }];
