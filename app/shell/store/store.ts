import { applyMiddleware, createStore, type Middleware, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { logMessage } from '../../services/reporting/errors';
import { connectStore } from './dispatch';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

const breadcrumbMiddleware: Middleware = () => (next) => (action) => {
  const { type } = action as { type?: unknown };
  if (typeof type !== 'string' || !type) {
    logMessage('An action without a type was dropped');
    return action;
  }
  logMessage(type);
  return next(action);
};

export function configureStore(): Store<StoreState> {
  const workflows = createSagaMiddleware();
  const store = createStore(
    rootReducer,
    undefined,
    applyMiddleware(workflows, breadcrumbMiddleware),
  );
  connectStore(store);
  workflows.run(rootSaga);
  return store;
}

/** The one store of the app. Modules that it is made of use `dispatch` and `getState` of `dispatch.ts`. */
export const store = configureStore();
