/*
 * Offers a bank account or a card as the new payment method in a bottom sheet. Both rows go
 * through `choose`, which logs the choice and then leaves in one of two ways: the bank choice is
 * dispatched for a saga to act on, while the card choice navigates at once. The bank row turns its
 * chevron into a spinner while eligibility is loading, but only if the bank was the last choice
 * made here.
 */
import { type ReactNode, useState } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../../base/navigation/table';
import { BankIcon } from '../../../icons/drawn/BankIcon';
import { TLCardIconBlack } from '../../../icons/drawn/TLCardIconBlack';
import { ChevronIconThin } from '../../../icons/free/ChevronIconThin';
import { inOneLine } from '../../../platform/inOneLine';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { useIsLoading } from '../../../services/loading/isLoading';
import { TLActivityIndicator } from '../../../ui/loading/TLActivityIndicator';
import { TLBottomSheet } from '../../../ui/sheets/TLBottomSheet';
import { TLText } from '../../../ui/text/TLText';
import { atoms, palette } from '../../../ui/theme/theme';
import { navigateToBankAccount } from '../../store/paymentMethodNavigationActions';
import { GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST } from '../store/actions';

/** Both options lead to screens beneath the sheet, which closes it. */
export function SelectPaymentMethodBottomSheet({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  // The loading flag tells that an eligibility request is running, not that anyone here waits for
  // it. Without this state the bank row would spin as soon as the sheet opened during such a
  // request.
  const [hasChosenBank, setHasChosenBank] = useState(false);
  const awaitsEligibility = useIsLoading(GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST);

  function choose(paymentMethod: 'bank' | 'card') {
    ProductAnalytics.logEventWithProps('Selected Payment Method', { paymentMethod });
    // A card choice sets this back to false, so a bank choice made before it no longer shows as
    // pending.
    setHasChosenBank(paymentMethod === 'bank');
    // The saga may have to wait for the eligibility answer before it moves, and the sheet stays
    // open with its spinner until then.
    if (paymentMethod === 'bank') dispatch(navigateToBankAccount());
    else navigation.navigate('addCard');
  }

  return (
    <TLBottomSheet
      scroll
      hidePill
      header={
        <TLText
          accessibilityRole="header"
          {...inOneLine}
          maxFontSizeMultiplier={1.1}
          I18nId="payments.methodSelect.title"
          style={[atoms.f4, atoms.b, atoms.ph4, atoms.mtauto, atoms.mb1]}
        />
      }
    >
      <View style={[atoms.ph4, atoms.pb5]}>
        <Option
          testID="addBankAccountBottomsheet"
          icon={<BankIcon />}
          I18nId="payments.methodSelect.addBank"
          isLoading={hasChosenBank && awaitsEligibility}
          style={[atoms.bb, atoms.b__strokeGray]}
          onPress={() => choose('bank')}
        />
        <Option
          testID="addCardBottomsheet"
          icon={<TLCardIconBlack />}
          I18nId="payments.methodSelect.addCard"
          onPress={() => choose('card')}
        />
      </View>
    </TLBottomSheet>
  );
}

interface OptionProps extends TouchableOpacityProps {
  /**
   * Only swaps the chevron for a spinner; the row can still be pressed.
   */
  isLoading?: boolean;
  icon: ReactNode;
  I18nId: string;
}

/**
 * `style` is taken out of the rest so that it adds to the row's own styles instead of replacing
 * them. What remains, such as `onPress` and `testID`, is spread last and so wins over the props
 * set before it.
 */
const Option = ({ icon, I18nId, isLoading = false, style, ...pressable }: OptionProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={[atoms.flx_row, atoms.aic, atoms.pv3, style]}
    {...pressable}
  >
    <View style={[atoms.w2, atoms.aic]}>{icon}</View>
    <TLText I18nId={I18nId} style={[atoms.flx_i, atoms.f5, atoms.fw3, atoms.ml3]} />
    {isLoading ? (
      <TLActivityIndicator style={{ width: 18 }} />
    ) : (
      <ChevronIconThin size={18} color={palette.gray80} />
    )}
  </TouchableOpacity>
);
