import { expect, test } from 'vitest';
import { getActiveRouteName, isTabBarVisible } from './activeRoute';
import type { NavigationRoute, RouteParams } from './records';

/** The last child is the active one. */
const at = (routeName: string, ...routes: NavigationRoute[]): NavigationRoute => ({
  key: routeName,
  routeName,
  ...(routes.length && { index: routes.length - 1, routes }),
});
const leaf = (params?: RouteParams) => ({ ...at('leaf'), params });

const home = at('storesNavigator', at('storeDirectory'), at('searchContainer'));

test.each([
  ['nothing', undefined, null],
  ['a sheet over the tabs', at('root', at('tabRoot', at('orders')), at('sheet')), 'sheet'],
  ['the search', at('root', at('tabRoot', at('stores', home))), 'searchContainer'],
  [
    'a page over the search',
    at('root', at('tabRoot', at('stores', home, at('favorites')))),
    'searchContainer',
  ],
])('the active route of %s', (_, state, expected) => {
  expect(getActiveRouteName(state)).toBe(expected);
});

test.each([
  [{ tabBarVisible: false }, false],
  [{ tabBarVisible: () => true }, true],
  [undefined, null],
])('a route with %o says of the tab bar: %s', (params, expected) => {
  expect(isTabBarVisible(at('walletTab', at('stack', leaf(params))))).toBe(expected);
});
