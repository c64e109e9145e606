import { applyMiddleware, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { expect, test } from 'vitest';
import { navigate, resetToLaunch } from '../../base/navigation/navigationActions';
import { BACK, REPLACE } from '../../base/navigation/records';
import { CLEAR_ERROR } from '../../base/workflows/clearError';
import { navigationRootSaga } from './clearErrors';

test.each([
  [navigate('login'), 1],
  [{ type: BACK }, 1],
  [{ type: BACK, keepsErrors: true }, 0],
  [resetToLaunch(), 0],
  [{ type: REPLACE, routeName: 'login' }, 0],
])('after $type the errors are cleared %i times', (record, times) => {
  const workflows = createSagaMiddleware();
  const countClears = (count = 0, { type }: { type: string }) =>
    type === CLEAR_ERROR ? count + 1 : count;
  const store = createStore(countClears, undefined, applyMiddleware(workflows));
  workflows.run(navigationRootSaga);
  store.dispatch(record);
  expect(store.getState()).toBe(times);
});
