import { useContext } from 'react';
import { RouteContext } from './contexts';
import type { RouteName } from './routes';
import type { NavigationOf } from './table';

/** For components inside a screen. The screen itself gets the handle as `navigation`. Name the route to read its parameters. */
export function useNavigation<Route extends RouteName = never>() {
  const navigation = useContext(RouteContext);
  if (!navigation) throw new Error('This component is not drawn inside a route.');
  return navigation as NavigationOf<Route>;
}
