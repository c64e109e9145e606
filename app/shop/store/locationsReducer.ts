/*
 * Keeps the store locations and the consumer's position. One set of records, `items`, serves two
 * lists of ids, and `collection` on the action decides which list a request, answer or failure
 * belongs to. The name of that list is also the key for its error message and its request number,
 * so the three stay in step. A successful answer replaces the ids of its list, unless the answer
 * to a later request is already shown there.
 */
import { stateFromResponse } from '../../base/responseNormalizers';
import { resourcesOf } from './documents';
import { failureOf } from './failures';
import * as locations from './locationsActions';
import type { Keyed, LocationResource, MapRegion } from './records';
import { isOvertaken, type ShownAnswers, withAnswer } from './requestNumbers';
import type { ShopAction } from './ShopAction';

type List = 'fetchedGlobalIds' | 'fetchedCollectionIds';

interface LocationsState {
  items: Keyed<LocationResource>;
  /** Round the consumer. */
  fetchedGlobalIds: readonly string[];
  /** Of one store, category or map area. */
  fetchedCollectionIds: readonly string[];
  shownAnswers: ShownAnswers;
  /** Why a list could not be had when it was last asked for. */
  errorMessages: Readonly<Partial<Record<List, string | null>>>;
  /** True from the start, so that the maps begin with their spinner. */
  isFetching: boolean;
  hasDoneFirstGlobalFetch: boolean;
  hasDoneFirstCollectionFetch: boolean;
  userLocation: MapRegion | null;
}

declare global {
  interface StoreState {
    locations: LocationsState;
  }
}

interface LocationsAction extends ShopAction {
  collection?: boolean;
  reset?: boolean;
  location?: MapRegion;
}

const initialState: LocationsState = {
  items: {},
  fetchedGlobalIds: [],
  fetchedCollectionIds: [],
  shownAnswers: {},
  errorMessages: {},
  isFetching: true,
  hasDoneFirstGlobalFetch: false,
  hasDoneFirstCollectionFetch: false,
  userLocation: null,
};

/**
 * Requests round the consumer carry no `collection`, so a missing flag means the global list.
 */
const listOf = ({ collection }: LocationsAction): List =>
  collection ? 'fetchedCollectionIds' : 'fetchedGlobalIds';

/**
 * Used for failures too, so a first fetch counts as done even if it brought nothing. Neither flag
 * goes back to false.
 */
const ended = ({ collection }: LocationsAction) => ({
  isFetching: false,
  ...(collection ? { hasDoneFirstCollectionFetch: true } : { hasDoneFirstGlobalFetch: true }),
});

export function locationsReducer(state = initialState, action: LocationsAction): LocationsState {
  switch (action.type) {
    case locations.LIST_LOCATIONS_REQUEST:
      // `reset` empties just the list asked for, and its records stay in `items`. Without it the
      // old ids remain until the answer comes.
      return {
        ...state,
        errorMessages: { ...state.errorMessages, [listOf(action)]: null },
        ...(action.reset && { [listOf(action)]: [] }),
        isFetching: true,
      };
    case locations.LIST_LOCATIONS_SUCCESS:
      return { ...state, ...listed(state, action), ...ended(action) };
    case locations.LIST_LOCATIONS_FAILURE: {
      const failure = failureOf(action, 'locations.reducer.defaultError');
      // With nothing to report the state stays as it was, `isFetching` included.
      if (!failure) return state;
      const errorMessages = { ...state.errorMessages, [listOf(action)]: failure.errorMessage };
      return { ...state, errorMessages, ...ended(action) };
    }
    case locations.USER_LOCATION_FLOW_COMPLETED:
      // A flow that ends without a location also clears the earlier position.
      return { ...state, userLocation: action.location ?? null };
    default:
      return state;
  }
}

function listed({ items, shownAnswers }: LocationsState, action: LocationsAction) {
  // If the list shows the answer to request 5, answer 4 is dropped, while 6 or one without a
  // number is taken.
  const list = listOf(action);
  // Not even its records count: their distances are from an earlier position.
  if (isOvertaken(shownAnswers, list, action)) return {};
  const resources = resourcesOf(action.data);
  return {
    ...stateFromResponse(resources, items),
    [list]: resources.map(({ id }) => id),
    shownAnswers: withAnswer(shownAnswers, list, action),
  };
}
