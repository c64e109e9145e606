import type { Action, Store } from 'redux';

// The store for modules outside screens and workflows: links, headers, native callbacks.
// They can't import the store itself, which is made of them.

let store: Store<StoreState> | undefined;

export function connectStore(next: Store<StoreState>) {
  store = next;
}

export const dispatch = <A extends Action>(action: A): A => connected().dispatch(action);
export const getState = (): StoreState => connected().getState();

function connected() {
  if (!store) throw new Error('The store is not built yet.');
  return store;
}
