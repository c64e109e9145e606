/*
 * Creates the gallery's Redux store and keeps it in step with cells that live outside it. A change
 * in a followed cell dispatches an action without a payload; the reducer then reads the cells
 * itself and lays their values over the state that the app's root reducer returned.
 */
import { applyMiddleware, createStore, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { COUNTRY_CODES_BY_REGION } from '../../base/constants/regions';
import type { CountryCode, Region } from '../../base/settings';
import { connectStore } from '../../base/workflows/dispatch';
import { phonePart } from '../../platform/phonePart';
import { untilRestart } from '../../platform/untilRestart';
import { defaultFlags, type FeatureFlags } from '../../services/flags/store/defaults';
import { mergeKeepingTypes } from '../../services/flags/store/reducer';
import { rootReducer } from '../../shell/store/rootReducer';
import { feature } from '../feature';
import { country, isSignedIn, isSigningIn } from './consumer';

const SET_CONSUMER = 'gallery/SET_CONSUMER';

/** The app's store with the kit's own workflows. The panel decides who the consumer is and which flags are on. */
export function startStore() {
  const runner = createSagaMiddleware();
  // redux-saga can run a saga only once its middleware is mounted, so the store must exist before
  // the loop below.
  const store = createStore(reducer, undefined, applyMiddleware(runner));
  connectStore(store);
  for (const workflow of Object.values(feature.workflows ?? {})) runner.run(workflow);

  const follow = () => store.dispatch({ type: SET_CONSUMER });
  // Puts the cells' present values in the state without waiting for a change.
  follow();
  for (const cell of [country, isSignedIn, isSigningIn]) cell.subscribe(follow);
  for (const cell of [flags.values, flags.ofCountry]) untilRestart(cell.subscribe(follow));
  return store;
}

const flags = phonePart('flags');

const reducer: Reducer<StoreState> = (before, action) => {
  const state = rootReducer(before, action);
  // Other actions pass through untouched; what they do to these slices stays until the next
  // SET_CONSUMER.
  if (action.type !== SET_CONSUMER) return state;
  const countryCode = country.get();
  return {
    ...state,
    consumer: { ...state.consumer, countryCode, region: regionOf(countryCode) },
    auth: { ...state.auth, isAuthenticated: isSignedIn.get(), isFetching: isSigningIn.get() },
    featureFlags: {
      ...state.featureFlags,
      flags: mergeKeepingTypes(defaultFlags, flags.valuesFor(countryCode)) as FeatureFlags,
    },
  };
};

/**
 * The first region that lists the country, or null if none does.
 */
const regionOf = (countryCode: CountryCode) =>
  (Object.keys(COUNTRY_CODES_BY_REGION) as Region[]).find((region) =>
    COUNTRY_CODES_BY_REGION[region].includes(countryCode),
  ) ?? null;
