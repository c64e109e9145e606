import { getRoute } from './activeRoute';
import { NavigationService } from './NavigationService';
import { BACK } from './records';

/** Take it before a request: when the answer comes, the consumer may have left the screen in front by themselves. */
export function wayBackFromHere() {
  const route = getRoute(NavigationService.state());
  return () => {
    if ('key' in route) NavigationService.dispatch({ type: BACK, key: route.key });
  };
}
