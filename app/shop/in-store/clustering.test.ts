import { expect, test } from 'vitest';
import type { StoreLocationRecord } from '../store/records';
import {
  createCluster,
  getOnScreenMarkers,
  getZoomLevel,
  storeOf,
  updateCluster,
  withChosen,
} from './clustering';

const region = { latitude: -33.87, longitude: 151.21, latitudeDelta: 0.09, longitudeDelta: 0.045 };
const at = (id: string, latitude?: number, longitude?: number) =>
  ({ location: { id, latitude, longitude } }) as StoreLocationRecord;
const drawn = (index: ReturnType<typeof createCluster>) =>
  getOnScreenMarkers(index, region)
    .map(({ properties }) => ('store' in properties ? properties.store.location.id : 'cluster'))
    .sort();

test.each([
  [0.045, 13],
  [21.36386607513185, 4],
  [-1, 3],
])('a span of %d degrees is zoom %d', (longitudeDelta, zoom) => {
  expect(getZoomLevel({ ...region, longitudeDelta })).toBe(zoom);
});

test('markers are drawn within three times the region, and neighbours as one', () => {
  const index = createCluster([
    at('east', -33.87, 151.277),
    at('too far east', -33.87, 151.29),
    at('south', -34.004, 151.21),
    at('too far south', -34.02, 151.21),
    at('next door', -33.87, 151.21),
    at('and next to that', -33.8701, 151.2101),
    at('nowhere'),
  ]);
  expect(drawn(index)).toEqual(['cluster', 'east', 'south']);
  expect(getOnScreenMarkers(index)).toEqual([]);

  updateCluster(index, [at('new', -33.87, 151.21)]);
  expect(drawn(index)).toEqual(['new']);
});

test('the chosen shop has a pin of its own, once', () => {
  const stores = [
    at('alone', -33.87, 151.277),
    at('next door', -33.87, 151.21),
    at('and next to that', -33.8701, 151.2101),
    at('nowhere'),
  ];
  const features = getOnScreenMarkers(createCluster(stores), region);
  const pins = (place: number) =>
    withChosen(features, stores, stores[place]?.location).map(
      (feature) => storeOf(feature)?.location.id,
    );
  expect(pins(1)).toEqual([...pins(0), 'next door']);
  expect([pins(3).length, pins(0)]).toEqual([2, expect.arrayContaining(['alone', undefined])]);
});
