import { NavigationService } from './NavigationService';
import { plain } from './navigationActions';
import { BACK, type NavigationRecord, type NavigationRoute, type NavigationState } from './records';
import type { ParamsArgument, RouteName } from './routes';
import { routeInFront } from './screenInFront';

export type Here = ReturnType<typeof fromHere>;

/**
 * Take it before a request. When the answer comes it leads on only who is still on the screen that asked;
 * what can't wait for that is for `moveNow`.
 */
export function fromHere() {
  const from = routeInFront();
  const isInFront = () => isSame(routeInFront(), from);
  const move = (record: NavigationRecord) => isInFront() && NavigationService.dispatch(record);
  return {
    isInFront,
    move,
    leadOn: <To extends RouteName>(to: To, ...params: ParamsArgument<To>) =>
      move(plain(to, ...params)),
    /** Closes the screen that asked, also beneath others, unless the consumer has left it already. */
    goBack() {
      if (from && isStillOpen(from)) NavigationService.dispatch({ type: BACK, key: from.key });
    },
  };
}

const isSame = (one?: NavigationRoute, other?: NavigationRoute) =>
  one?.routeName === other?.routeName && one?.id === other?.id;

const isStillOpen = (
  wanted: NavigationRoute,
  { routes = [] }: Partial<NavigationState> = NavigationService.state(),
): boolean => routes.some((route) => isSame(route, wanted) || isStillOpen(wanted, route));
