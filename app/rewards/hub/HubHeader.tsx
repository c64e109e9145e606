/*
 * Builds the top of the loyalty hub: a title row, the status section and the place where offer
 * messages appear. Two flags shape the title row, one removing the back button and the other
 * adding the tier info button. Points and tiers are left to the status section, so this component
 * holds no state of its own.
 */
import { TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { InfoIconItalic } from '../../icons/IconIndex';
import { getAppIAV2Enabled } from '../../services/flags/store/selectors';
import { TLBackButton } from '../../ui/iconButtons/TLBackButton';
import { SnackBarHost } from '../../ui/snackBar/SnackBarHost';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { getLoyaltyV2TierInfoEnabled } from '../store/selectors';
import { LoyaltyStatusSection } from './LoyaltyStatusSection';

export function HubHeader() {
  const navigation = useNavigation();
  // As a tab the hub has no back button, and the title gets a left margin in its place.
  const isTab = useSelector(getAppIAV2Enabled);
  const hasTierInfo = useSelector(getLoyaltyV2TierInfoEnabled);
  // Back goes to the profile by name, so it leads there however the user arrived. The title row
  // has a fixed height of 56, which is why the title's font scaling is capped at 1.3.
  return (
    <View style={[atoms.bg_primary, { paddingBottom: 2.5 * atomSizes.pb3 }]}>
      <View style={[atoms.flx_row, atoms.aic, { height: 56 }]}>
        {!isTab && (
          <TLBackButton color={palette.black} onPress={() => navigation.navigate('profile')} />
        )}
        <TLText
          accessibilityRole="header"
          I18nId="loyaltyV2.title"
          maxFontSizeMultiplier={1.3}
          style={[atoms.flx_i, atoms.f4, atoms.b, isTab && atoms.ml3]}
        />
        {hasTierInfo && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('loyaltyV2.status.tierInfoTitle')}
            style={atoms.pa3}
            onPress={() => navigation.navigate('loyaltyTierInfoBottomSheet')}
          >
            <InfoIconItalic size={16} />
          </TouchableOpacity>
        )}
      </View>
      <LoyaltyStatusSection />
      {/* Covers the title, not the points below. */}
      <SnackBarHost channel="loyalty-offers" position="top" style={atoms.mv1} />
    </View>
  );
}
