import { NavigationService } from './NavigationService';
import type { NavigationRoute, NavigationState } from './records';
import type { RouteName } from './routes';

/** The screen with its parameters, if the consumer has it open, also beneath others. */
export function getOpenRoute(
  routeName: RouteName,
  { routes = [] }: Partial<NavigationState> = NavigationService.state(),
): NavigationRoute | undefined {
  for (const route of routes) {
    const found = route.routeName === routeName ? route : getOpenRoute(routeName, route);
    if (found) return found;
  }
  return undefined;
}
