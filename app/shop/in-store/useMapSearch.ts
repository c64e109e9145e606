import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { IsLoading } from '../../services/loading/isLoading';
import { INITIATE_USER_LOCATION_FLOW, initialUserLocationFlow } from '../store/locationsActions';
import { getUserLocation } from '../store/locationsSelectors';
import type { MapRegion } from '../store/records';

const getIsFetching = (state: StoreState) =>
  state.locations.isFetching || IsLoading(state, INITIATE_USER_LOCATION_FLOW);

const differ = (one: number, other: number) => one.toPrecision(6) !== other.toPrecision(6);

/** The map may show a little more than it was told to. */
const WIDER = 1.5;

/** What both maps do: find the consumer, ask round a region, and offer to ask again where the map was moved to. */
export function useMapSearch(
  fetchLocations: (region: MapRegion, reset: boolean) => void,
  hasLocations: boolean,
  errorMessage: string | null,
) {
  const dispatch = useDispatch();
  const userLocation = useSelector(getUserLocation);
  const isFetching = useSelector(getIsFetching);
  const [searchedRegion, setSearchedRegion] = useState<MapRegion>();
  const [nextUserLocation, setNextUserLocation] = useState<MapRegion>();
  const nextRegion = nextUserLocation ?? (errorMessage ? searchedRegion : undefined);

  useEffect(() => {
    dispatch(initialUserLocationFlow());
  }, [dispatch]);

  function searchRound(region: MapRegion, reset: boolean) {
    setSearchedRegion(region);
    fetchLocations(region, reset);
  }

  return {
    userLocation,
    searchedRegion,
    isFetching,
    errorMessage,
    offersSearch: isFetching || nextRegion !== undefined,
    /** Where there are no locations, their list says it. */
    searchFailure: hasLocations && !isFetching ? errorMessage : null,
    searchRound,
    onMapMove(region: MapRegion) {
      if (!userLocation) return;
      const hasMoved =
        differ(region.latitude, userLocation.latitude) &&
        differ(region.longitude, userLocation.longitude);
      const { latitudeDelta } = searchedRegion ?? userLocation;
      const isWider = region.latitudeDelta > WIDER * latitudeDelta;
      if (hasMoved || (isWider && !hasLocations)) setNextUserLocation(region);
    },
    onSearchNextRegion() {
      if (nextRegion) searchRound(nextRegion, false);
      setNextUserLocation(undefined);
    },
  };
}
