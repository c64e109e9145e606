import { useContext } from 'react';
import { RouteContext } from './contexts';
import type { NavigationHandle } from './table';

/** For components inside a screen. The screen itself gets the handle as `navigation`. */
export function useNavigation(): NavigationHandle {
  const navigation = useContext(RouteContext);
  if (!navigation) throw new Error('This component is not drawn inside a route.');
  return navigation;
}
