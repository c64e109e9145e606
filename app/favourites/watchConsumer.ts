import { getState } from '../base/workflows/dispatch';
import { getConsumerId } from '../profile/store/consumerSelectors';

/** Gives the question whether who is signed in now still is. */
export function watchConsumer() {
  const asker = getConsumerId(getState());
  return () => getConsumerId(getState()) === asker;
}
