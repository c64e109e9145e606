import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { getTolvenarCard } from '../../instore-card/store/actions';
import { getIsTolvenarCardAdded } from '../../instore-card/store/selectors';
import {
  getAppIAV2Enabled,
  getInstoreTabSetupPromptEnabled,
} from '../../services/flags/store/selectors';
import { getStatusBarOffset } from '../../ui/theme/statusBarOffset';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { latitudeToKms } from '../mapLocationUtils';
import { listStoreLocationsNearUser } from '../store/locationsActions';
import { getGlobalLocationStores, getGlobalLocationsError } from '../store/locationsSelectors';
import type { MapRegion } from '../store/records';
import { getSelectedStoreTab } from '../store/selectors';
import { SearchThisAreaButton, StoreLocationsBanner } from './MapBanners';
import { StoreLocationsView } from './StoreLocationsView';
import { useMapSearch } from './useMapSearch';

// Not memoised: inside `memo`, React keeps an effect event's first closure.
export function InStoreMapTab() {
  const dispatch = useDispatch();
  const stores = useSelector(getGlobalLocationStores);
  const hasDoneFirstFetch = useSelector(
    ({ locations }: StoreState) => locations.hasDoneFirstGlobalFetch,
  );
  const isSelected = useSelector(getSelectedStoreTab) === 'inStore';
  const hasPrompt = useSelector(getInstoreTabSetupPromptEnabled);
  const isCardAdded = useSelector(getIsTolvenarCardAdded);
  // For the header and, where there is one, the tab selector.
  const roomAbove = useSelector(getAppIAV2Enabled) ? 2 * atomSizes.mt5 : 0.77 * atomSizes.mt7;
  const { searchRound, offersSearch, searchFailure, onSearchNextRegion, ...map } = useMapSearch(
    ({ latitude, longitude, latitudeDelta }) =>
      dispatch(
        listStoreLocationsNearUser({
          latitude,
          longitude,
          searchRadius: latitudeToKms(latitudeDelta),
        }),
      ),
    stores.length > 0,
    useSelector(getGlobalLocationsError),
  );
  const { userLocation } = map;

  const known = useRef<MapRegion>(null);
  const updateLocation = useEffectEvent(() => {
    if (userLocation) searchRound(userLocation, false);
  });
  // A covered tab waits: its request would cancel that of the map which lies over it.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !isSelected || known.current === userLocation) return;
    known.current = userLocation;
    updateLocation();
  }, [isFocused, isSelected, userLocation]);

  const checkTolvenarCard = useEffectEvent(() => {
    if (isSelected && hasPrompt) dispatch(getTolvenarCard());
  });
  useEffect(() => checkTolvenarCard(), []);

  return (
    <StoreLocationsView
      {...map}
      storeLocations={stores}
      hasDoneFirstFetch={hasDoneFirstFetch}
      showsUserLocation={isSelected}
      showPrompt={hasPrompt && !isCardAdded}
      containerStyle={[atoms.of_hidden, { marginTop: getStatusBarOffset() + roomAbove }]}
    >
      {offersSearch ? (
        <SearchThisAreaButton
          isFetching={map.isFetching}
          failure={searchFailure}
          onPress={onSearchNextRegion}
        />
      ) : (
        <StoreLocationsBanner count={stores.length} />
      )}
    </StoreLocationsView>
  );
}
