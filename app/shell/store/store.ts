import { applyMiddleware, createStore, type Middleware, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { connectStore } from '../../base/workflows/dispatch';
import { logMessage } from '../../services/reporting/errors';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

const typeOf = (action: unknown) => (action as { type?: unknown }).type;

/** Neither the reducers nor the workflows that wait for certain types could take it. */
const dropWithoutType: Middleware = () => (next) => (action) => {
  const type = typeOf(action);
  if (typeof type === 'string' && type) return next(action);
  logMessage('An action without a type was dropped');
  return action;
};

const breadcrumbMiddleware: Middleware = () => (next) => (action) => {
  logMessage(String(typeOf(action)));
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
