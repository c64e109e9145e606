import Supercluster from 'supercluster';
import type { MapRegion, StoreLocation, StoreLocationRecord } from '../store/records';
import { isSelectedLocation } from './Selection';

interface StoreProperties {
  store: StoreLocationRecord;
}
type LocationIndex = Supercluster<StoreProperties, object>;
/** One location, or a cluster of them. */
export type MapFeature = ReturnType<LocationIndex['getClusters']>[number];

export const getZoomLevel = ({ longitudeDelta }: MapRegion) =>
  Math.round(Math.log2(360 / (longitudeDelta < 0 ? 40 : longitudeDelta)));

/** What lies within three times the region's size, grouped for its zoom. */
export function getOnScreenMarkers(index: LocationIndex, region?: MapRegion | null): MapFeature[] {
  if (!region) return [];
  const { latitude, longitude } = region;
  const across = 1.5 * Math.abs(region.longitudeDelta);
  const up = 1.5 * Math.abs(region.latitudeDelta);
  return index.getClusters(
    [longitude - across, latitude - up, longitude + across, latitude + up],
    getZoomLevel(region),
  );
}

export function createCluster(stores: readonly StoreLocationRecord[]): LocationIndex {
  const index: LocationIndex = new Supercluster();
  updateCluster(index, stores);
  return index;
}

export function updateCluster(index: LocationIndex, stores: readonly StoreLocationRecord[]) {
  index.load(stores.filter(hasCoordinates).map(featureOf));
}

const featureOf = (store: StoreLocationRecord): Supercluster.PointFeature<StoreProperties> => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [store.location.longitude, store.location.latitude] },
  properties: { store },
});

export const hasCoordinates = ({ location }: Pick<StoreLocationRecord, 'location'>) =>
  Number.isFinite(location.latitude) && Number.isFinite(location.longitude);

export const storeOf = ({ properties }: MapFeature) =>
  'store' in properties ? properties.store : undefined;

/** The chosen shop has a pin of its own, also as a part of a cluster: the map flies there. */
export function withChosen(
  features: readonly MapFeature[],
  stores: readonly StoreLocationRecord[],
  selected?: StoreLocation,
) {
  const isChosen = (store?: StoreLocationRecord) => isSelectedLocation(store, selected);
  const chosen = stores.find(isChosen);
  return !chosen || !hasCoordinates(chosen) || features.some((each) => isChosen(storeOf(each)))
    ? features
    : [...features, featureOf(chosen)];
}
