import { BankIcon } from '../../icons/IconIndex';
import type { SavedBankAccount } from '../../payment-methods/bank-accounts/store/records';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { MethodRow } from './MethodRow';

interface Props {
  account: SavedBankAccount;
  selected: boolean;
  isValid: boolean;
  onPress: () => void;
}

export const BankAccountListItem = ({ account: { issuingBank, numberMask }, ...row }: Props) => (
  <MethodRow testID="selectBankBtn" mark={<BankIcon size={32} />} {...row}>
    <TLText style={[atoms.f5, !row.isValid && atoms.gray60]}>
      {`${issuingBank} ••••\u00a0${numberMask}`}
    </TLText>
  </MethodRow>
);
