import { useEffect, useEffectEvent, useRef } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { t } from '../../i18n/translator';
import { Glyph } from '../../icons/Glyph';
import { device } from '../../platform/device';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { GradientBox } from '../../ui/layout/GradientBox';
import { TLStatusBar } from '../../ui/layout/TLStatusBar';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';
import { latitudeToKms } from '../mapLocationUtils';
import { filtersNear, listStoreLocationsWithFilters } from '../store/locationsActions';
import {
  getCollectionLocationStores,
  getCollectionLocationsError,
} from '../store/locationsSelectors';
import type { MapRegion, StoreLocationRecord } from '../store/records';
import { SearchThisAreaButton, StoreLocationsBanner } from './MapBanners';
import { StoreLocationsView } from './StoreLocationsView';
import { useMapSearch } from './useMapSearch';

interface Wanted {
  /** Each "key=value". They go into the address as they are. */
  filters: readonly string[];
  categorySlug: string;
  /** Follows the count in the banner. */
  nearbyCopy: string;
}

declare global {
  interface RouteParameters {
    storeLocationsModal: Partial<Wanted> & { fromWalletTab?: boolean };
  }
}

/** The locations of one store, category or search, on the whole screen. */
export function StoreLocationsModal({
  filters,
  categorySlug = '',
  nearbyCopy = t('locations.storeLocationsModal.nearbyCopy'),
  fromWalletTab,
  navigation,
}: ScreenProps<'storeLocationsModal'>) {
  // A link can give nothing but a text.
  const terms = Array.isArray(filters) ? filters : [];
  const isFocused = useIsFocused();
  const handleGoBack = () =>
    fromWalletTab ? navigation.navigate('tolvenarCardInStore') : navigation.goBack();
  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.of_hidden, atoms.bg_white]}>
      {isFocused && <TLStatusBar customColor={palette.transparent} barStyle="light-content" />}
      <View pointerEvents="none" style={shade}>
        <GradientBox colors={fadingBlack} style={atoms.flx_i} />
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('sharedComponents.spoken.close')}
        style={cross}
        onPress={handleGoBack}
      >
        <Glyph name="close" size={0.6 * crossSize} color={palette.white} />
      </TouchableOpacity>
      {/* A link may put another store onto the open map. */}
      <Locations
        key={[categorySlug, ...terms].join()}
        filters={terms}
        categorySlug={categorySlug}
        nearbyCopy={nearbyCopy}
      />
    </SafeAreaView>
  );
}

const getLocationFilter = ({ latitudeDelta, ...centre }: MapRegion) =>
  filtersNear({ ...centre, searchRadius: latitudeToKms(latitudeDelta) });

function Locations({ filters, categorySlug, nearbyCopy }: Wanted) {
  const dispatch = useDispatch();
  const stores = useSelector(getCollectionLocationStores);
  const hasDoneFirstFetch = useSelector(
    ({ locations }: StoreState) => locations.hasDoneFirstCollectionFetch,
  );
  const { searchRound, offersSearch, searchFailure, onSearchNextRegion, ...map } = useMapSearch(
    (region, reset) =>
      dispatch(
        listStoreLocationsWithFilters(
          [...filters, ...getLocationFilter(region)],
          categorySlug,
          reset,
        ),
      ),
    stores.length > 0,
    useSelector(getCollectionLocationsError),
  );
  const { userLocation } = map;

  // Not with the position from before the opening: a new one is on its way.
  const earlier = useRef(userLocation);
  const fetchAnew = useEffectEvent((region: MapRegion) => searchRound(region, true));
  useEffect(() => {
    if (userLocation && userLocation !== earlier.current) fetchAnew(userLocation);
  }, [userLocation]);

  return (
    <StoreLocationsView
      {...map}
      storeLocations={stores}
      hasDoneFirstFetch={hasDoneFirstFetch}
      showsUserLocation
    >
      {offersSearch ? (
        <SearchThisAreaButton
          isFetching={map.isFetching}
          failure={searchFailure}
          onPress={onSearchNextRegion}
        />
      ) : (
        <StoreLocationsBanner count={stores.length} nearbyCopy={nearbyCopy || nameOfOne(stores)} />
      )}
    </StoreLocationsView>
  );
}

/** A link to a store's map doesn't name the store. */
function nameOfOne(stores: readonly StoreLocationRecord[]) {
  const names = new Set(stores.map(({ name }) => name));
  return names.size === 1 ? [...names][0] : undefined;
}

const crossSize = 1.5 * atomSizes.h2;
const fadingBlack = ['rgba(0,0,0,0.5)', 'rgba(0,0,0,0)'];
const shade = [
  atoms.absolute,
  atoms.w_100,
  { height: device.insets.top + 2 * crossSize, zIndex: 2 },
];
const cross = [
  atoms.absolute,
  atoms.right_1,
  atoms.aic,
  atoms.jcc,
  { top: device.insets.top, width: crossSize, height: crossSize, zIndex: 3 },
];
