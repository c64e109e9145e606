/*
 * Lists the unpaid instalments with a checkbox each and sends the ticked ones on to payment. The
 * ticks are the only state; validity, the total and the button's label are worked out from them on
 * every render. Ticks and instalments are matched by position, so both must keep the same order
 * and length while the component is mounted.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { navigateToOrderPayment } from '../../orders/store/actions';
import { orderUtils } from '../../orders/store/orderUtils';
import type { OrderRecord } from '../../orders/store/records';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLCheckbox } from '../../ui/choice/TLCheckbox';
import { dateUtils } from '../../ui/format/dateUtils';
import { formatMoney, formatNumberAsMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { instalmentLabel } from './instalmentLabel';
import { SelectionError } from './SelectionError';
import { SheetLink } from './SheetLink';
import {
  flipped,
  getDefaultInstallmentSelection,
  getSelectedInstallmentsTotal,
  type Instalments,
  isValidInstallmentSelection,
  ticked,
} from './ticks';

interface Props {
  title: string;
  order: OrderRecord;
  /**
   * A changed list does not reset the ticks by itself; the sheet does that by giving the chooser a
   * new key.
   */
  unpaidPaymentSchedules: Instalments;
  countryCode?: string | null;
  onPressCustomAmount: () => void;
}

/** The older sheet's list of instalments. */
export function InstallmentChooser({
  title,
  order,
  unpaidPaymentSchedules: instalments,
  countryCode,
  onPressCustomAmount,
}: Props) {
  const navigation = useNavigation();
  // Passed as a function so that the default selection is worked out once, on mounting, and not on
  // every render.
  const [ticks, setTicks] = useState(() => getDefaultInstallmentSelection(instalments));
  const isValid = isValidInstallmentSelection(instalments, ticks);
  const total = getSelectedInstallmentsTotal(instalments, ticks);
  // Null when the selection is invalid or adds up to zero, and the button then shows its text
  // without an amount. A valid total of 50 is formatted for the country code.
  const shownTotal = isValid && total > 0 ? formatNumberAsMoney(total, countryCode) : null;

  // Sends the id and owed amount of each ticked instalment, with the order's currency given once
  // for them all. That currency is undefined when the order has no summary. Validity is not tested
  // here, as the disabled button already blocks an invalid selection.
  const confirm = () =>
    navigation.dispatch(
      navigateToOrderPayment({
        title: orderUtils.title(order),
        order,
        paymentType: 'INSTALLMENT',
        currency: order.orderSummary?.owed.currency,
        paymentSchedule: ticked(instalments, ticks).map(({ id, summary }) => ({
          id,
          amount: summary.owed.amount,
        })),
      }),
    );

  // Places count from zero, so pressing the third row calls flipped with 2.
  return (
    <>
      <TLText accessibilityRole="header" style={[atoms.f3, atoms.b, atoms.mb3]}>
        {title}
      </TLText>
      {instalments.map((instalment, place) => (
        <TLCheckbox
          key={instalment.id}
          selected={ticks[place]}
          containerStyle={atoms.mb2}
          style={atoms.mr3}
          onPress={() => setTicks(flipped(ticks, place))}
        >
          <View style={card}>
            <View style={atoms.flx_i}>
              <TLText style={[atoms.f5, atoms.b]}>
                {instalmentLabel(instalment, order, countryCode)}
              </TLText>
              <TLText style={[atoms.f7, atoms.gray40]}>
                {dateUtils.formatAsDate(instalment.dueDate).toUpperCase()}
              </TLText>
            </View>
            <TLText style={atoms.f5}>{formatMoney(instalment.summary.owed)}</TLText>
          </View>
        </TLCheckbox>
      ))}
      {!isValid && <SelectionError />}
      <TLButton style={atoms.mt3} disabled={!isValid} onPress={confirm}>
        {`${t('orders.confirmAmount')} ${shownTotal ?? ''}`}
      </TLButton>
      <SheetLink
        I18nId="orders.installmentPayment.orEnterCustomAmount"
        onPress={onPressCustomAmount}
      />
    </>
  );
}

/**
 * The card takes the width left by the checkbox, and the text column inside it grows, which pushes
 * the amount to the far end.
 */
const card = [atoms.flx_i, atoms.flx_row, atoms.aic, atoms.bg_white, atoms.br3, atoms.pa3];
