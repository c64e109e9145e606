import { NavigationService } from './NavigationService';
import type { NavigationState } from './records';
import type { RouteName } from './routes';

/** Whether the consumer still has the screen open, also beneath others. */
export const isOpen = (
  routeName: RouteName,
  { routes = [] }: Partial<NavigationState> = NavigationService.state(),
): boolean => routes.some((route) => route.routeName === routeName || isOpen(routeName, route));
