/*
 * Fetches the shops for the map, for one category or for all, and adds the phone's position where
 * there is one. The saga builds the query and puts a request action; `answers` names the two
 * actions that tell how it went. A newer request replaces one that still waits for the position.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { withFavorites } from '../../favourites/withFavorites';
import { doListCategoryLocations, doListLocations } from '../../services/api/stores';
import { shopDirectoryRequest } from '../../services/requestActions';
import { getAllowedLocation } from '../mapLocationUtils';
import {
  LIST_LOCATIONS_FAILURE,
  LIST_LOCATIONS_REQUEST,
  LIST_LOCATIONS_SUCCESS,
  type ListLocationsRequest,
} from '../store/locationsActions';
import { nextRequestNumber } from '../store/requestNumbers';

const answers = [LIST_LOCATIONS_SUCCESS, LIST_LOCATIONS_FAILURE] as const;

function* listLocations({ filters, collection, categorySlug }: ListLocationsRequest) {
  // Without a collection this spreads to nothing, so the answers carry no such key.
  const kind = collection && { collection };
  try {
    const position = yield* call(getAllowedLocation);
    const fromHere = position
      ? [
          `current_location[latitude]=${position.latitude}`,
          `current_location[longitude]=${position.longitude}`,
        ]
      : [];
    // With filters ['a=1'] and a position of -34, 146 this gives
    // 'a=1&current_location[latitude]=-34&current_location[longitude]=146'. With neither it is an
    // empty text.
    const query = [...filters, ...fromHere].join('&');
    yield* put({
      ...(categorySlug
        ? shopDirectoryRequest(doListCategoryLocations, answers, query, categorySlug)
        : shopDirectoryRequest(doListLocations, answers, query)),
      successArgs: withFavorites({ ...kind, requestNumber: nextRequestNumber() }),
      failureArgs: kind,
    });
  } catch (error) {
    // A position that can't be read ends here, so the list still gets its failure.
    yield* put({ type: LIST_LOCATIONS_FAILURE, error, ...kind });
  }
}

export const watchListLocations = guarded(
  takeLatest,
  LIST_LOCATIONS_REQUEST,
  untilSignOut(listLocations),
);
