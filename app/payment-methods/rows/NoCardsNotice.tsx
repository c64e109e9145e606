import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getAchAddBankEnabled } from '../../services/flags/store/selectors';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

export function NoCardsNotice({ isSmall = false }: { isSmall?: boolean }) {
  const offersBanks = useSelector(getAchAddBankEnabled);
  const text = isSmall ? [atoms.f6, atoms.mb2] : [atoms.f5, atoms.mb3];
  return (
    <View>
      <TLText I18nId="payments.list.noPaymentMethods" style={text} />
      <TLText I18nId="payments.list.addPaymentMethod" style={text} />
      {offersBanks && <TLText I18nId="payments.list.bankAccountNote" style={text} />}
    </View>
  );
}
