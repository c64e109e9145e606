/*
 * Starts the watchers for the map's list and for the first-location flow together.
 */
import { all, fork } from 'typed-redux-saga';
import { watchListLocations } from './listLocations';
import { watchInitialUserLocationFlow } from './userLocationFlow';

export function* locationsRootSaga(): Generator {
  yield* all([fork(watchListLocations), fork(watchInitialUserLocationFlow)]);
}
