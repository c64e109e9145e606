import {
  navigateToCardAddressSearch,
  navigateToOrdersAddressSearch,
} from '../../base/navigation/navigationActions';
import type { RouteName } from '../../base/navigation/routes';
import { useNavigation } from '../../base/navigation/useNavigation';

const orderRoutes: string[] = [
  'orderPayment',
  'orderPaymentMain',
  'orderChangePreferredCard',
  'orderChangePreferredCardNew',
] satisfies RouteName[];

/** Gives what opens the search for a billing address, in the stack that the form stands in. */
export function useOpenAddressSearch() {
  const navigation = useNavigation();
  const isInOrders = orderRoutes.includes(navigation.state.routeName);
  return () =>
    navigation.dispatch(
      isInOrders ? navigateToOrdersAddressSearch() : navigateToCardAddressSearch(),
    );
}
