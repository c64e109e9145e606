import { getRoute } from './activeRoute';
import { NavigationService } from './NavigationService';
import type { NavigationRoute } from './records';
import type { RouteName } from './routes';

/** The privacy cover doesn't count: the consumer finds the screen beneath it again. */
export function routeInFront(): NavigationRoute | undefined {
  const routes = NavigationService.state().routes.filter(
    ({ routeName }) => routeName !== 'splashScreen',
  );
  const route = getRoute({ index: routes.length - 1, routes });
  return 'routeName' in route ? route : undefined;
}

/** Whoever waits for an answer takes `fromHere` instead. */
export const screenInFront = () => routeInFront()?.routeName as RouteName | undefined;
