/*
 * Shows the stored billing address, cut to one line, with a link that opens the address search.
 * Country and address both come from the store, so the line follows a change made on another
 * screen without any props.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { showBillingAddress } from '../../profile/store/addresses';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { useOpenAddressSearch } from '../../ui/cards/useOpenAddressSearch';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { getFormattedAddress } from '../store/selectors';

/** Nothing in a country whose cards have none. */
export function BillingAddressLine() {
  const countryCode = useSelector(getCountryCode);
  const address = useSelector(getFormattedAddress);
  const openSearch = useOpenAddressSearch();
  // Comes after the hooks: React needs the same hooks in the same order on each render, also when
  // the country changes in between.
  if (!showBillingAddress(countryCode)) return null;
  return (
    <View style={atoms.mt4}>
      <View style={[atoms.flx_row, atoms.aic, atoms.jcsb]}>
        <TLText style={[atoms.f7, atoms.darkGray]}>{t('cards.cardForm.txtBillingAddress')}</TLText>
        <TLBlueLink onPress={openSearch}>{t('cards.cardForm.txtChange')}</TLBlueLink>
      </View>
      <TLText numberOfLines={1} style={[atoms.f5, atoms.offBlack, atoms.mt1]}>
        {address}
      </TLText>
    </View>
  );
}
