import { TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { showModal } from '../../base/navigation/navigationActions';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { getIsInStoreEnabled, getTolvenarCardEnabled } from '../../services/flags/store/selectors';
import { TLHelpButton } from '../../ui/iconButtons/TLHelpButton';
import { AlertText } from '../../ui/text/AlertText';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';

// One of these two floats over the map's lower edge.

interface BannerProps {
  count: number;
  /** Whose locations they are. */
  nearbyCopy?: string;
}

export function StoreLocationsBanner({ count, nearbyCopy }: BannerProps) {
  const navigation = useNavigation();
  const isTolvenarCardEnabled = useSelector(getTolvenarCardEnabled);
  const isBarcodeEnabled = useSelector(getIsInStoreEnabled);
  const location = t(count === 1 ? 'stores.inStoreMap.location' : 'stores.inStoreMap.locations');
  const nearby = t('stores.inStoreMap.inStoreLocationNearby', { location });
  const showHelp = () =>
    navigation.dispatch(
      showModal(isTolvenarCardEnabled ? 'tolvenarCardLoading' : 'inStoreTutorialGlobalModal'),
    );

  return (
    <View style={pill}>
      <TLText accessibilityRole="header" style={[atoms.f8, atoms.b, { flexShrink: 1 }]}>
        {nearbyCopy === undefined ? `${count} ${nearby}` : `${count} ${nearbyCopy} ${nearby}`}
      </TLText>
      {(isTolvenarCardEnabled || isBarcodeEnabled) && (
        <TLHelpButton style={atoms.ml2} onPress={showHelp} />
      )}
    </View>
  );
}

interface ButtonProps {
  isFetching?: boolean;
  /** Why the last search found nothing new. */
  failure?: string | null;
  onPress: () => void;
}

export const SearchThisAreaButton = ({ isFetching = false, failure, onPress }: ButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={isFetching}
    style={[pill, failure ? oneBelowTheOther : undefined]}
    onPress={onPress}
  >
    {failure ? (
      <AlertText style={[atoms.f8, atoms.tc, atoms.accessory5]}>{failure}</AlertText>
    ) : null}
    <TLText
      I18nId={
        isFetching ? 'locations.nearbySearch.loading' : 'locations.nearbySearch.searchThisArea'
      }
      style={[atoms.f8, atoms.b, isFetching ? atoms.midGray : atoms.secondary]}
    />
  </TouchableOpacity>
);

const oneBelowTheOther = { flexDirection: 'column' } as const;
const pill = [
  atoms.absolute,
  atoms.asc,
  atoms.flx_row,
  atoms.aic,
  atoms.bg_white,
  atoms.br5,
  atoms.ph3,
  atoms.pv1,
  {
    bottom: 0.75 * atomSizes.h1,
    minHeight: 34,
    maxWidth: '90%',
    boxShadow: `0 2px 6px ${palette.blackTransparent30}`,
  } as const,
];
