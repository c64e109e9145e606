import { NavigationService } from './NavigationService';
import { BACK, type BackRecord } from './records';
import type { RouteName } from './routes';

/** Back from this route. Nothing happens when the consumer has left it already. */
export const leave = (routeName: RouteName, options?: Pick<BackRecord, 'keepsErrors'>) =>
  NavigationService.dispatch({ type: BACK, key: routeName, ...options });
