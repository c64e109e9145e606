import { getOpenRoute } from './getOpenRoute';
import type { NavigationState } from './records';
import type { RouteName } from './routes';

/** Whether the consumer still has the screen open, also beneath others. */
export const isOpen = (routeName: RouteName, level?: Partial<NavigationState>) =>
  getOpenRoute(routeName, level) !== undefined;
