import { applyMiddleware, createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { phonePart } from '../app/platform/phonePart';
import { analyticsRootSaga } from '../app/services/analytics/workflows/analyticsRootSaga';
import { setFlags } from '../app/services/flags/store/actions';
import type { FeatureFlags } from '../app/services/flags/store/defaults';
import { rootReducer } from '../app/shell/store/rootReducer';

const { events } = phonePart('reports');

interface Start {
  /** What is other than at the start, by slice. */
  state?: { [Slice in keyof StoreState]?: Partial<StoreState[Slice]> };
  flags?: FeatureFlags;
}

/** For tests: what the analytics services hear when these actions happen, each event once. */
export function tellAnalytics({ state, flags = {} }: Start, ...actions: UnknownAction[]) {
  const workflows = createSagaMiddleware();
  const initial = rootReducer(undefined, { type: 'START' });
  const changed = Object.entries<object>(state ?? {}).map(([slice, fields]) => [
    slice,
    { ...Reflect.get(initial, slice), ...fields },
  ]);
  const start: StoreState = { ...initial, ...Object.fromEntries(changed) };
  const store = createStore(rootReducer, start, applyMiddleware(workflows));
  store.dispatch(setFlags(flags));
  const root = workflows.run(analyticsRootSaga);
  events.set([]);
  for (const action of actions) store.dispatch(action);
  root.cancel();
  return events
    .get()
    .filter(({ channel }) => channel !== 'app analytics')
    .map(({ name, properties }) => [name, properties]);
}
