import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { type Action, createStore } from 'redux';
import { connectStore } from '../base/workflows/dispatch';

/**
 * For checks of one component: draws it over a store that always holds `state` and keeps what is dispatched.
 * `render(mountInStore(OrderRow, { order }, { consumer }).element)`
 */
export function mountInStore<Props extends object>(
  Component: ComponentType<Props>,
  properties: Props,
  state: Partial<StoreState>,
) {
  const actions: Action[] = [];
  const store = {
    ...createStore(() => state as StoreState),
    actions,
    dispatch<A extends Action>(action: A) {
      actions.push(action);
      return action;
    },
  };
  connectStore(store);
  return {
    store,
    element: (
      <Provider store={store}>
        <Component {...properties} />
      </Provider>
    ),
  };
}
