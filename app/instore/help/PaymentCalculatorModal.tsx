import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { isAndroid } from '../../base/platformHelpers';
import { currentLocale, t } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { getCurrencySymbol, getDecimalSeparatorForLocale } from '../../ui/format/money';
import { TLInput, type TLInputHandle } from '../../ui/inputs/TLInput';
import { TLDottedLine } from '../../ui/layout/TLDottedLine';
import { TLPaymentDateListHorizontal } from '../../ui/payments/TLPaymentDateListHorizontal';
import { KeyboardSpace } from '../../ui/sheets/KeyboardSpace';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { TLFlashingText } from '../../ui/text/TLFlashingText';
import { TLLargeAmount } from '../../ui/text/TLLargeAmount';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { calculatePaymentAmounts } from '../calculatePaymentAmounts';
import { InStorePromoBanner } from '../InStorePromoBanner';
import { getInStorePromo } from '../store/promoEventsSelectors';
import type { RepaymentContract } from '../store/records';

declare global {
  interface RouteParameters {
    paymentCalculatorModal: {
      repaymentContract?: RepaymentContract | null;
      useTolvenarCardPreApproval?: boolean;
    };
  }
}

const unknownAmounts = ['...', '...', '...', '...'];

/** 0 for what is no number. */
function read(typed: string) {
  const amount = Number(typed.replace(getDecimalSeparatorForLocale(currentLocale()), '.'));
  return Number.isFinite(amount) ? amount : 0;
}

/** Splits an amount that the consumer types into the four instalments. */
export function PaymentCalculatorModal({
  repaymentContract,
}: ScreenProps<'paymentCalculatorModal'>) {
  const countryCode = useSelector(getCountryCode);
  const promotion = useSelector(getInStorePromo);
  const field = useRef<TLInputHandle>(null);
  const focusing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [typed, setTyped] = useState('');
  const amount = read(typed);

  useEffect(() => {
    focusing.current = setTimeout(() => field.current?.focus(), 100);
    return () => clearTimeout(focusing.current);
  }, []);

  function stopTyping() {
    clearTimeout(focusing.current);
    field.current?.inputField?.blur();
  }

  return (
    <TLBottomSheet
      hidePill
      showCloseButton
      title={t('preApprovals.calculatorModal.header')}
      onClose={stopTyping}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[atoms.ph3, atoms.pb3]}
      >
        <TLInput
          ref={field}
          borderless
          standardPlaceholder
          accessibilityLabel="purchaseAmount"
          autoFocus={isAndroid}
          keyboardType="decimal-pad"
          returnKeyType="go"
          submitBehavior="submit"
          maxLength={7}
          value={typed}
          containerStyle={unseen}
          onChangeText={setTyped}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('preApprovals.calculatorModal.payment')}
          style={atoms.flx_row}
          onPress={() => field.current?.focus()}
        >
          {typed ? (
            <TLLargeAmount amount={amount} countryCode={countryCode} style={atoms.tl} />
          ) : (
            <>
              <TLText style={[atoms.f1, atoms.b]}>{getCurrencySymbol(countryCode)}</TLText>
              <TLFlashingText style={[atoms.f1, atoms.primary]}>|</TLFlashingText>
            </>
          )}
        </Pressable>
        <TLText style={[atoms.f6, atoms.gray40]} I18nId="preApprovals.calculatorModal.payment" />
        <TLDottedLine style={atoms.mv3} />
        <TLText
          style={[atoms.f5, atoms.b, atoms.mb2]}
          I18nId="preApprovals.calculatorModal.paymentSchedule"
        />
        {repaymentContract && (
          <TLPaymentDateListHorizontal
            paymentDates={repaymentContract.paymentDates}
            paymentAmounts={amount ? calculatePaymentAmounts(amount, countryCode) : unknownAmounts}
          />
        )}
        {promotion && <InStorePromoBanner banner={promotion.banner} />}
      </ScrollView>
      <KeyboardSpace />
    </TLBottomSheet>
  );
}

const unseen = [atoms.absolute, atoms.of_hidden, { width: 1, height: 1, opacity: 0 }];
