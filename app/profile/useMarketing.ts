import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { fetchSubscriptionStatus } from './store/consumerActions';
import { getIsSubscriptionConfirmed } from './store/consumerSelectors';

/** What the consumer gets. Undefined until the service has told, which it is asked for then. */
export function useMarketing<Switches>(getSwitches: (state: StoreState) => Switches) {
  const { dispatch, getState } = useStore<StoreState>();
  const isKnown = useSelector(getIsSubscriptionConfirmed) !== null;
  const switches = useSelector(getSwitches);
  useEffect(() => {
    if (getIsSubscriptionConfirmed(getState()) === null) dispatch(fetchSubscriptionStatus());
  }, [dispatch, getState]);
  return isKnown ? switches : undefined;
}
