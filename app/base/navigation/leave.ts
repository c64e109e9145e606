import { NavigationService } from './NavigationService';
import { BACK, type BackRecord } from './records';

/** Back from this route. Nothing happens when the consumer has left it already. */
export const leave = (routeName: string, options?: Pick<BackRecord, 'keepsErrors'>) =>
  NavigationService.dispatch({ type: BACK, key: routeName, ...options });
