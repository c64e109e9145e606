/*
 * Hosts the entry of a custom amount and, in the older design, the choice of instalments, inside
 * one bottom sheet. The redesign flag picks the starting mode, the header and which entry is
 * shown. The order and its schedules are read from the route parameters, and newer readings are
 * written back there, so the body always renders from that one place.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import type { OrderRecord } from '../../orders/store/records';
import { dismissKeyboard } from '../../platform/keyboard';
import { getPaymentsRedesignV1Enabled } from '../../services/flags/store/selectors';
import { KeyboardSpace } from '../../ui/sheets/KeyboardSpace';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { atoms } from '../../ui/theme/theme';
import { CustomAmountEntry } from './CustomAmountEntry';
import { CustomAmountEntryNew } from './CustomAmountEntryNew';
import { InstallmentChooser } from './InstallmentChooser';
import { NothingOwed } from './NothingOwed';
import { type Instalments, keyOf } from './ticks';
import { useNewReading } from './useNewReading';

declare global {
  interface RouteParameters {
    customPaymentBottomSheet: {
      order: OrderRecord;
      /**
       * Undefined and empty differ: without a list the amount entry still works, while an empty
       * list means nothing is owed.
       */
      unpaidPaymentSchedules?: Instalments;
      countryCode?: string | null;
    };
  }
}

/** An amount of the consumer's own; in the older design also the choice of instalments. */
export function CustomPaymentBottomSheet({ navigation }: ScreenProps<'customPaymentBottomSheet'>) {
  const isRedesign = useSelector(getPaymentsRedesignV1Enabled);
  // The flag sets the mode on the first render only; a later change of the flag leaves the current
  // mode as it is.
  const [mode, setMode] = useState<'INSTALLMENT' | 'PARTIAL'>(
    isRedesign ? 'PARTIAL' : 'INSTALLMENT',
  );
  // Without parameters, order is undefined and the sheet opens with an empty body.
  const { order, unpaidPaymentSchedules, countryCode } = navigation.state.params ?? {};
  useNewReading(order?.id, (order, unpaidPaymentSchedules) =>
    navigation.setParams({ order, unpaidPaymentSchedules }),
  );
  const entryTitle = t('orders.installmentPayment.makeACustomPayment');

  function showList() {
    // The list has no text field, so the keyboard is put away before the switch.
    dismissKeyboard();
    setMode('INSTALLMENT');
  }

  function bodyFor(order: OrderRecord) {
    // Tested before the mode, so it replaces the amount entry as well as the list.
    if (unpaidPaymentSchedules?.length === 0) return <NothingOwed />;
    if (mode === 'PARTIAL') {
      return isRedesign ? (
        <CustomAmountEntryNew order={order} />
      ) : (
        <CustomAmountEntry title={entryTitle} order={order} onPressChoosePayment={showList} />
      );
    }
    // The chooser sets its ticks only when it mounts. A different key mounts it again, so ticks
    // made for one set of instalments are not applied to another.
    return (
      unpaidPaymentSchedules && (
        <InstallmentChooser
          key={keyOf(unpaidPaymentSchedules)}
          title={t('orders.installmentPayment.chooseYourPayments')}
          order={order}
          unpaidPaymentSchedules={unpaidPaymentSchedules}
          countryCode={countryCode}
          onPressCustomAmount={() => setMode('PARTIAL')}
        />
      )
    );
  }

  // Taps persist so that a button works on the first press while the keyboard is still open.
  return (
    <TLBottomSheet
      backgroundStyle={atoms.bg_gray96}
      hidePill={isRedesign}
      showCloseButton={isRedesign}
      title={isRedesign ? entryTitle : undefined}
      extraHeaderHeight={isRedesign ? 0 : -32}
      onClose={dismissKeyboard}
    >
      <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={atoms.ph3}>
        {order && bodyFor(order)}
      </ScrollView>
      <KeyboardSpace />
    </TLBottomSheet>
  );
}
