/*
 * Runs the analytics sagas on a real store and returns the reported events as pairs of name and
 * properties. It does not wait for anything asynchronous, so the result holds what was reported by
 * the time the last dispatch returned.
 */
import { applyMiddleware, createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { phonePart } from '../../../platform/phonePart';
import { rootReducer } from '../../../shell/store/rootReducer';
import { setFlags } from '../../flags/store/actions';
import type { FeatureFlags } from '../../flags/store/defaults';
import { analyticsRootSaga } from './analyticsRootSaga';

const { events } = phonePart('reports');

interface Start {
  /** Slices that are other than at the start. */
  state?: Partial<StoreState>;
  flags?: FeatureFlags;
}

/** For tests: what the analytics services hear when these actions happen, each event once. */
export function tellAnalytics({ state, flags = {} }: Start, ...actions: UnknownAction[]) {
  const workflows = createSagaMiddleware();
  const initial = rootReducer(undefined, { type: 'START' });
  // A given slice replaces the initial one whole; the two are not merged.
  const store = createStore(rootReducer, { ...initial, ...state }, applyMiddleware(workflows));
  store.dispatch(setFlags(flags));
  const root = workflows.run(analyticsRootSaga);
  // Cleared after the sagas have started, so that only the given actions count.
  events.set([]);
  for (const action of actions) store.dispatch(action);
  // Ends sagas that still wait for an action, so they do not outlive the call.
  root.cancel();
  return events
    .get()
    .filter(({ channel }) => channel !== 'app analytics')
    .map(({ name, properties }) => [name, properties]);
}
