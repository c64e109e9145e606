import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getAchAddBankEnabled } from '../../services/flags/store/selectors';
import { getHasFailed } from '../../services/loading/isLoading';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { LIST_CARDS_REQUEST } from '../store/actions';

/** Nothing after a list that failed: there may be cards. Its error shows then. */
export function NoCardsNotice({ isSmall = false }: { isSmall?: boolean }) {
  const offersBanks = useSelector(getAchAddBankEnabled);
  const hasFailed = useSelector((state: StoreState) => getHasFailed(state, LIST_CARDS_REQUEST));
  if (hasFailed) return null;
  const text = isSmall ? [atoms.f6, atoms.mb2] : [atoms.f5, atoms.mb3];
  return (
    <View>
      <TLText I18nId="payments.list.noPaymentMethods" style={text} />
      <TLText I18nId="payments.list.addPaymentMethod" style={text} />
      {offersBanks && <TLText I18nId="payments.list.bankAccountNote" style={text} />}
    </View>
  );
}
