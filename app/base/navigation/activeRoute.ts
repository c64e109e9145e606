import { NavigationService } from './NavigationService';
import type { NavigationRoute, NavigationState } from './records';
import type { RouteName } from './routes';

type Level = Partial<NavigationState>;

/** The screen the consumer is on. What is opened above the shop's home counts as that home. */
export function getActiveRouteName(
  state: Level | null = NavigationService.state(),
): RouteName | null {
  const active = activeChild(state);
  const reached = active?.routeName === 'stores' ? childNamed(active, 'storesNavigator') : active;
  if (reached?.routes) return getActiveRouteName(reached);
  return (reached?.routeName ?? null) as RouteName | null;
}

export const getCurrentRouteName = getActiveRouteName;

/** True also while something lies over the identity check. */
export const getIsShowingIdCheckModal = ({ routes } = NavigationService.state()): boolean =>
  routes.some(({ routeName }) =>
    ['idCheckModal', 'idCheckBiometric', 'auIdCheck'].includes(routeName),
  );

/** The innermost active route, whatever it lies in; `getActiveRouteName` treats the shop differently. */
export function getRoute<L extends Level>(state: L): L | NavigationRoute {
  const active = activeChild(state);
  return active ? getRoute(active) : state;
}

/** What the innermost active route says about the tab bar; null when it says nothing. */
export function isTabBarVisible(state: Level): boolean | null {
  const { params }: Partial<NavigationRoute> = getRoute(state);
  const visible = params?.tabBarVisible;
  return (typeof visible === 'function' ? visible() : visible) ?? null;
}

const activeChild = (state?: Level | null) => state?.routes?.[state.index ?? -1];
const childNamed = ({ routes }: Level, name: string) =>
  routes?.find(({ routeName }) => routeName === name);
