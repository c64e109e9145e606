import { NavigationService } from '../../shell/navigation/NavigationService';
import { BACK } from '../../shell/navigation/records';

/** Back from this route. Nothing happens when the consumer has left it already. */
export const leave = (routeName: string) =>
  NavigationService.dispatch({ type: BACK, key: routeName });
