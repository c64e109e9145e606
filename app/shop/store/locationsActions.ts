import type { MapRegion, Point } from './records';

export const LIST_LOCATIONS_REQUEST = 'LIST_LOCATIONS_REQUEST';
export const LIST_LOCATIONS_SUCCESS = 'LIST_LOCATIONS_SUCCESS';
export const LIST_LOCATIONS_FAILURE = 'LIST_LOCATIONS_FAILURE';
export const INITIATE_USER_LOCATION_FLOW = 'INITIATE_USER_LOCATION_FLOW';
export const USER_LOCATION_FLOW_COMPLETED = 'USER_LOCATION_FLOW_COMPLETED';
export const GRANT_USER_LOCATION_PERMISSION = 'GRANT_USER_LOCATION_PERMISSION';
export const DENY_GRANT_USER_LOCATION_PERMISSION = 'DENY_GRANT_USER_LOCATION_PERMISSION';

export type ListLocationsRequest = {
  type: typeof LIST_LOCATIONS_REQUEST;
  /** Each "key=value". They go into the address as they are. */
  filters: readonly string[];
  /** The list of one store, category or map area, not the one round the consumer. */
  collection?: true;
  /** Empties the list while it is asked for. */
  reset?: boolean;
  categorySlug?: string | null;
};

export const listStoreLocationsWithFilters = (
  filters: readonly string[],
  categorySlug?: string | null,
  reset?: boolean,
): ListLocationsRequest => ({
  type: LIST_LOCATIONS_REQUEST,
  collection: true,
  reset,
  filters,
  categorySlug,
});

interface Surroundings extends Point {
  /** In kilometres. */
  searchRadius: number;
}

export const filtersNear = ({ latitude, longitude, searchRadius }: Surroundings) => [
  `by_user_location[latitude]=${latitude}`,
  `by_user_location[longitude]=${longitude}`,
  `by_user_location[search_radius]=${searchRadius}`,
];

export const listStoreLocationsNearUser = (surroundings: Surroundings): ListLocationsRequest => ({
  type: LIST_LOCATIONS_REQUEST,
  filters: filtersNear(surroundings),
});

/** Without `locationV1` the position is read only after the primer's "Turn on". */
export const initialUserLocationFlow = (locationV1 = true, fromShop = true) =>
  ({ type: INITIATE_USER_LOCATION_FLOW, locationV1, fromShop }) as const;
export const getUserLocationFlowFinish = (location: MapRegion) =>
  ({ type: USER_LOCATION_FLOW_COMPLETED, location }) as const;

export const grantLocationPermission = (fromShop?: boolean) =>
  ({ type: GRANT_USER_LOCATION_PERMISSION, fromShop }) as const;
export const denyGrantLocationPermission = (fromShop?: boolean) =>
  ({ type: DENY_GRANT_USER_LOCATION_PERMISSION, fromShop }) as const;
