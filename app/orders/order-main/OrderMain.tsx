import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { clearOrder } from '../store/actions';
import { getRequestedOrderId } from '../store/selectors';
import { OrderMainContent } from './OrderMainContent';

declare global {
  interface RouteParameters {
    orderMain: {
      orderId: string;
      title?: string;
      /** The opener knows that nothing is owed any more. */
      orderPaid?: boolean;
      isTolvenarCardEnabled?: boolean;
      isReportProblemButtonEnabled?: boolean;
    };
  }
}

/** One order: what is paid and owed, its instalments, and what was bought. */
export function OrderMain({ navigation }: ScreenProps<'orderMain'>) {
  const { orderId } = navigation.state.params ?? {};
  const shownId = useRef(orderId);
  const store = useStore<StoreState>();

  // While it is the current one, cards of brands that it doesn't take are refused everywhere.
  useEffect(
    () => () => {
      if (getRequestedOrderId(store.getState()) === String(orderId)) store.dispatch(clearOrder());
    },
    [store, orderId],
  );

  useEffect(() => {
    if (shownId.current === orderId) return;
    shownId.current = orderId;
    // A link shows another order on the open screen: what was said of the first doesn't hold for it.
    navigation.setParams({ orderPaid: false });
  }, [navigation, orderId]);

  if (!orderId) return null;
  return <OrderMainContent key={orderId} orderId={String(orderId)} navigation={navigation} />;
}
