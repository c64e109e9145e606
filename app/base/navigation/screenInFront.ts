import { getRoute } from './activeRoute';
import { NavigationService } from './NavigationService';
import type { RouteName } from './routes';

/**
 * Whoever waits for an answer compares it with the screen that asked, and pulls nobody back.
 * The privacy cover doesn't count: the consumer finds the screen beneath it again.
 */
export function screenInFront(): RouteName | undefined {
  const routes = NavigationService.state().routes.filter(
    ({ routeName }) => routeName !== 'splashScreen',
  );
  const route = getRoute({ index: routes.length - 1, routes });
  return 'routeName' in route ? (route.routeName as RouteName) : undefined;
}
