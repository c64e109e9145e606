import { NavigationService } from '../app/base/navigation/NavigationService';
import { toRouteNamed } from '../app/base/navigation/navigationActions';
import type { RouteParams } from '../app/base/navigation/records';

/** Opens a route as a link could: with any parameters, or without those that it needs. */
export const goTo = (routeName: string, params?: RouteParams) =>
  NavigationService.dispatch(toRouteNamed(routeName, params));

/** What `navigate` makes, for names and parameters that a test makes up. */
export const recordTo = (routeName: string, params?: RouteParams) => ({
  ...toRouteNamed(routeName, params),
  key: routeName,
});
