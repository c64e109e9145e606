import { NavigationService } from './NavigationService';
import type { NavigationState } from './records';

/** Whether the consumer still has the screen open, also beneath others. */
export const isOpen = (
  routeName: string,
  { routes = [] }: Partial<NavigationState> = NavigationService.state(),
): boolean => routes.some((route) => route.routeName === routeName || isOpen(routeName, route));
