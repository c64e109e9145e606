/*
 * Tells that no payment method is saved and how to add one, with a further line when banks are
 * offered. Callers decide whether the list is empty; this component only checks for a failed one.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getAchAddBankEnabled } from '../../services/flags/store/selectors';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { getHasListFailed } from '../store/selectors';

/** Nothing after a list that failed: there may be cards. Its error shows then. */
export function NoCardsNotice({ isSmall = false }: { isSmall?: boolean }) {
  const offersBanks = useSelector(getAchAddBankEnabled);
  const hasFailed = useSelector(getHasListFailed);
  // Stays below the selectors, since React needs the same hooks in the same order at each drawing.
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
