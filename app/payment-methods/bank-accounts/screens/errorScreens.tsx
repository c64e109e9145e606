/*
 * Shows the ways in which linking a bank account can fail, each as a `BankScreen` with texts found
 * under one error key. The first two screens offer a single way on, to the payment list or to the
 * card form. The two about choosing an account share `WaysOn`, which pairs a retry with a link to
 * the payment list. Each of them passes in what a retry means for it.
 */
import { TouchableOpacity } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../../base/navigation/table';
import { useNavigation } from '../../../base/navigation/useNavigation';
import { t } from '../../../i18n/translator';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { TLButton } from '../../../ui/buttons/TLButton';
import { TLText } from '../../../ui/text/TLText';
import { atoms } from '../../../ui/theme/theme';
import { handlePlaidStart } from '../store/actions';
import { getBankAccountSelectValidAccounts } from '../store/selectors';
import { BankScreen } from './BankScreen';

/**
 * The key may itself be a path: 'accountSelect.generic' gives
 * `bankAccount.error.accountSelect.generic.header`.
 */
const headings = (error: string) => ({
  header: t(`bankAccount.error.${error}.header`),
  subheader: t(`bankAccount.error.${error}.subheader`),
});

export const AddBankErrorScreen = ({ navigation }: ScreenProps) => (
  <BankScreen
    {...headings('addBank')}
    buttons={
      <TLButton
        I18nId="bankAccount.error.addBank.cta-1"
        onPress={() => navigation.navigate('paymentList')}
      />
    }
  />
);

export function BankAccountEligibilityErrorScreen({ navigation }: ScreenProps) {
  function addCard() {
    ProductAnalytics.logEvent('Selected Bank Account Error - Eligibility - Add Card');
    navigation.navigate('addCard');
  }
  return (
    <BankScreen
      {...headings('eligibility')}
      buttons={<TLButton I18nId="bankAccount.error.eligibility.cta-1" onPress={addCard} />}
    >
      <TLText
        I18nId="bankAccount.error.eligibility.steps.header"
        style={[atoms.f5, atoms.b, atoms.mt4]}
      />
      <TLText I18nId="bankAccount.error.eligibility.steps.step-1" style={[atoms.f5, atoms.mt2]} />
    </BankScreen>
  );
}

export function AccountSelectGenericErrorScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  // An empty list counts as an exchange, since filtering it gives an empty list and not undefined.
  // Without a stored list the selector gives undefined.
  const hasExchange = useSelector(getBankAccountSelectValidAccounts) !== undefined;
  // With accounts in the store the consumer can choose again without going through the bank once
  // more. Otherwise there is nothing to choose from, and linking starts over with a new token.
  const retry = () =>
    hasExchange ? navigation.navigate('selectBankAccount') : dispatch(handlePlaidStart());
  return <BankScreen {...headings('accountSelect.generic')} buttons={<WaysOn onRetry={retry} />} />;
}

/**
 * A retry here starts linking over and doesn't return to the choice, as the bank just used had no
 * accounts to offer.
 */
export function AccountSelectNoAccountsErrorScreen() {
  const dispatch = useDispatch();
  return (
    <BankScreen
      {...headings('accountSelect.noAccounts')}
      buttons={<WaysOn onRetry={() => dispatch(handlePlaidStart())} />}
    >
      <TLText
        I18nId="bankAccount.error.accountSelect.noAccounts.copy-1"
        style={[atoms.f5, atoms.mt3]}
      />
    </BankScreen>
  );
}

/**
 * Takes the navigation from the hook, so the screens that use it need to hand over only their
 * retry.
 */
function WaysOn({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  // Logs before it calls `onRetry`, so the event is the same whichever way the retry then goes.
  function retry() {
    ProductAnalytics.logEvent('Selected Bank Account Error - Account Select - Try Again');
    onRetry();
  }
  return (
    <>
      <TLButton I18nId="bankAccount.error.accountSelect.cta-1" onPress={retry} />
      <TouchableOpacity
        accessibilityRole="link"
        style={[atoms.asc, atoms.mt2, atoms.pa2]}
        onPress={() => navigation.navigate('paymentList')}
      >
        <TLText
          I18nId="bankAccount.error.accountSelect.cta-2"
          style={[atoms.f6, atoms.underline]}
        />
      </TouchableOpacity>
    </>
  );
}
