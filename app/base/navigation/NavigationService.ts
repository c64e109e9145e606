import {
  BACK,
  NAVIGATE,
  type NavigateRecord,
  type NavigationRecord,
  type NavigationState,
  REPLACE,
  type ReplaceRecord,
} from './records';
import type { ParamsArgument, ParamsOf, RouteName } from './routes';

type Replacement<Route extends RouteName> = Pick<ReplaceRecord, 'key' | 'newKey'> & {
  routeName: Route;
} & ([] extends ParamsArgument<Route> ? { params?: ParamsOf<Route> } : { params: ParamsOf<Route> });

export interface Navigator {
  /** True when the record changed where the consumer is. The new state stands at once. */
  dispatch(record: NavigationRecord): boolean;
  state(): NavigationState;
  /** What opens the route of a path such as "tabs/orders/orderDetail". */
  actionForPath(path: string): NavigateRecord | undefined;
}

let navigator: Navigator | undefined;
const goBack = () => NavigationService.dispatch({ type: BACK });

/** How workflows, links and all other code outside the screens move through the app. */
export const NavigationService = {
  setTopLevelNavigator(next: Navigator) {
    navigator = next;
  },
  dispatch: (record: NavigationRecord): boolean => navigator?.dispatch(record) ?? false,
  navigate: <Route extends RouteName>(
    routeName: Route,
    ...[params]: ParamsArgument<Route>
  ): boolean => NavigationService.dispatch({ type: NAVIGATE, routeName, params }),
  navigateReplace: <Route extends RouteName>(route: Replacement<Route>): boolean =>
    NavigationService.dispatch({ type: REPLACE, ...route }),
  goBack,
  back: goBack,
  state: (): NavigationState => navigator?.state() ?? { index: 0, routes: [] },
  actionForPath: (path: string) => navigator?.actionForPath(path),
};
