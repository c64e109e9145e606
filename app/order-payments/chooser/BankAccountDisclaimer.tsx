import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { getBankAccountsSaved } from '../../payment-methods/bank-accounts/store/selectors';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export function BankAccountDisclaimer({ accountId }: { accountId: string }) {
  const navigation = useNavigation();
  const account = useSelector(getBankAccountsSaved)?.find(({ id }) => id === accountId);
  return (
    <TLText
      I18nId="bankAccount.bankAccountListItem.disclaimer.copy-1"
      interpolationValues={{ bankAccountEnding: account?.numberMask ?? '0000' }}
      style={[atoms.f7, atoms.gray40, atoms.mt3]}
    >
      <TLBlueLink
        nested
        I18nId="bankAccount.bankAccountListItem.disclaimer.link-1"
        style={[atoms.f7, atoms.black, atoms.underline]}
        onPress={() => navigation.navigate('installmentAgreementWebView')}
      />
    </TLText>
  );
}
