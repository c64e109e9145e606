/*
 * Builds the Redux store with its middleware, hands it to the dispatch module and only then starts
 * the root saga. Loading the module does all this once for the app.
 */
import { type Action, applyMiddleware, createStore, type Middleware, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { connectStore } from '../../base/workflows/dispatch';
import { logMessage } from '../../services/reporting/errors';
import { dropWithoutType } from './dropWithoutType';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

/**
 * Last in the chain, so it logs a type just before the reducer runs, and before any saga hears of
 * the action.
 */
const breadcrumbMiddleware: Middleware = () => (next) => (action) => {
  logMessage((action as Action).type);
  return next(action);
};

export function configureStore(root: () => Generator = rootSaga): Store<StoreState> {
  const workflows = createSagaMiddleware();
  const store = createStore(
    rootReducer,
    undefined,
    applyMiddleware(dropWithoutType, workflows, breadcrumbMiddleware),
  );
  connectStore(store);
  workflows.run(root);
  return store;
}

/** The one store of the app. Modules that it is made of use `dispatch` and `getState` of `dispatch.ts`. */
export const store = configureStore();
