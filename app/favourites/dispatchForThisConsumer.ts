import type { Action } from 'redux';
import { watchConsumer } from './watchConsumer';

export type Dispatch = (action: Action) => unknown;

/** Take it before a wishlist call: what the answer dispatches after a sign-out is dropped. */
export function dispatchForThisConsumer(dispatch: Dispatch): Dispatch {
  const isSameConsumer = watchConsumer();
  return (action) => isSameConsumer() && dispatch(action);
}
