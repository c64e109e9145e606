/*
 * Joins the locations in the state with their stores and sorts them by distance. Each list
 * selector follows its ids to the records, skips ids without one, and puts the store's fields
 * around the location. The result is worked out again only when the ids, the location records or
 * the store items are replaced.
 */
import { createSelector } from 'reselect';
import { parseDistanceToUser } from '../mapLocationUtils';
import type { Keyed, LocationResource, StoreLocationRecord, StoreRecord } from './records';
import { getStoreItems } from './selectors';

export const getUserLocation = ({ locations }: StoreState) => locations.userLocation;

/**
 * Distances are parsed once per record before the sort, not in every comparison.
 */
const nearestFirst = (getIds: (state: StoreState) => readonly string[]) =>
  createSelector(
    [getIds, ({ locations }: StoreState) => locations.items, getStoreItems],
    (ids, locations, stores): StoreLocationRecord[] =>
      ids
        .flatMap((id) => locations[id] ?? [])
        .map((location) => withStore(location, stores))
        .map((record) => ({ record, distance: distanceOf(record) }))
        .sort((a, b) => a.distance - b.distance)
        .map(({ record }) => record),
  );

export const getGlobalLocationStores = nearestFirst(({ locations }) => locations.fetchedGlobalIds);
export const getCollectionLocationStores = nearestFirst(
  ({ locations }) => locations.fetchedCollectionIds,
);

export const getGlobalLocationsError = ({ locations }: StoreState) =>
  locations.errorMessages.fetchedGlobalIds ?? null;
export const getCollectionLocationsError = ({ locations }: StoreState) =>
  locations.errorMessages.fetchedCollectionIds ?? null;

/**
 * The outer `id` is the store's and the location's own lies under `location`, so two branches of
 * one store share the outer `id`.
 */
const withStore = (
  { id, attributes, relationships }: LocationResource,
  stores: Keyed<StoreRecord>,
) =>
  ({
    ...stores[relationships?.store?.data?.id ?? ''],
    location: {
      id,
      fullAddress: attributes?.full_address,
      latitude: attributes?.latitude,
      longitude: attributes?.longitude,
      distanceToUser: attributes?.distance_to_user,
    },
  }) as StoreLocationRecord;

function distanceOf({ location }: StoreLocationRecord) {
  // NaN would upset the comparison. The greatest number puts such locations last, and between two
  // of them the difference is 0, which keeps their order.
  const distance = parseDistanceToUser(location.distanceToUser);
  return Number.isNaN(distance) ? Number.MAX_VALUE : distance;
}
