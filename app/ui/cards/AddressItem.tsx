import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { ChevronIconThin } from '../../icons/free/ChevronIconThin';
import { getFormattedAddress } from '../../payment-methods/store/selectors';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';
import { useOpenAddressSearch } from './useOpenAddressSearch';

/** The new card's billing address. A press leads to where it is changed. */
export function AddressItem({ style }: { style?: StyleProp<ViewStyle> }) {
  const address = useSelector(getFormattedAddress);
  const openSearch = useOpenAddressSearch();
  return (
    <TouchableOpacity accessibilityRole="button" style={[row, style]} onPress={openSearch}>
      <View style={[atoms.flx_i, atoms.mr2]}>
        <TLText style={[atoms.f7, atoms.darkGray]}>{t('cards.cardForm.txtBillingAddress')}</TLText>
        <TLText numberOfLines={2} style={[atoms.f5, atoms.offBlack, atoms.mt1]}>
          {address}
        </TLText>
      </View>
      <ChevronIconThin color={palette.gray80} />
    </TouchableOpacity>
  );
}

const row = [
  atoms.flx_row,
  atoms.aic,
  atoms.mt3,
  atoms.ph3,
  atoms.pv2,
  atoms.ba,
  atoms.br4,
  { borderColor: palette.gray80 },
];
