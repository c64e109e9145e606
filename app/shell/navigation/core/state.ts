import {
  BACK,
  NAVIGATE,
  type NavigateRecord,
  type NavigationRecord,
  type NavigationRoute,
  type NavigationState,
  REPLACE,
  type ReplaceRecord,
  type ResetRecord,
  type RouteParams,
} from '../../../base/navigation/records';
import type { NavigatorTable, RouteEntry } from '../../../base/navigation/table';

// Where the consumer is, as plain data, and how a record changes it. Nothing here draws.

/** With another `id` its screen starts anew. */
export interface OpenRoute extends NavigationRoute {
  id: number;
  routes?: OpenRoute[];
}
export interface Level extends NavigationState {
  routes: OpenRoute[];
}
/** Names of routes, each inside the one before. */
export type Way = string[];

/**
 * The state after the record: the same one when it changes nothing, none when no navigator takes it.
 * With a way the record is about the route at its end, whatever else bears that name.
 */
export function change(table: NavigatorTable, state: Level, record: NavigationRecord, way?: Way) {
  if (record.type === NAVIGATE) {
    const to = way ?? wayTo(table, state, record.routeName, record.avoids);
    return to && open(table, state, to, record);
  }
  if (record.type === BACK) {
    const to = way ?? (record.key ? wayToOpen(state, isKeyed(record.key)) : wayToFront(state));
    return to && leave(table, state, to);
  }
  return record.type === REPLACE ? replace(table, state, record) : reset(table, state, record);
}

/** A navigator as it stands when nobody has been there. */
export function begin(table: NavigatorTable): Level {
  const entries = table.kind === 'tabs' ? table.routes : table.routes.slice(0, 1);
  return { index: 0, routes: entries.map((entry) => start(entry)) };
}

const nowhere: Level = { index: -1, routes: [] };
let opened = 0;

function start(entry: RouteEntry<object>, id = ++opened): OpenRoute {
  const { name, navigator, initialParams } = entry;
  const isEmpty = navigator?.kind === 'stack' && navigator.hasNoStartPage;
  return {
    key: name,
    routeName: name,
    id,
    ...(initialParams && { params: initialParams }),
    ...(navigator && (isEmpty ? nowhere : begin(navigator))),
  };
}

/** The branch in front is asked first, then this navigator itself, then its other branches, open ones first. */
function wayTo(
  table: NavigatorTable,
  level: Level,
  name: string,
  avoided: readonly string[] = [],
): Way | undefined {
  const isAvoided = (child: string) => table.kind === 'tabs' && avoided.includes(child);
  const through = (child: string) => {
    const inner = isAvoided(child) ? undefined : entryOf(table, child)?.navigator;
    const standing = level.routes.find(isNamed(child));
    return (
      inner &&
      within(child, wayTo(inner, isNavigator(standing) ? standing : nowhere, name, avoided))
    );
  };
  const front = level.routes[level.index];
  const uppermostFirst = table.kind === 'stack' ? level.routes.map(nameOf).reverse() : [];
  return (
    (front && through(front.routeName)) ??
    (entryOf(table, name) && !isAvoided(name) ? [name] : undefined) ??
    first([...uppermostFirst, ...table.routes.map((entry) => entry.name)], through)
  );
}

/** In the same order, but only among the routes that are open. */
export function wayToOpen(level: Level, is: (route: OpenRoute) => boolean): Way | undefined {
  const through = (route: OpenRoute) =>
    isNavigator(route) ? within(route.routeName, wayToOpen(route, is)) : undefined;
  const front = level.routes[level.index];
  const own = level.routes.find(is);
  return (
    (front && through(front)) ??
    (own && [own.routeName]) ??
    first([...level.routes].reverse(), through)
  );
}

export function wayToFront(level: Level): Way {
  const front = level.routes[level.index];
  if (!front) return [];
  return [front.routeName, ...(isNavigator(front) ? wayToFront(front) : [])];
}

export function levelAt(level: Level, [name, ...deeper]: Way): Level | undefined {
  if (!name) return level;
  const route = level.routes.find(isNamed(name));
  return isNavigator(route) ? levelAt(route, deeper) : undefined;
}

export function isInFront(level: Level, id: number): boolean {
  const front = level.routes[level.index];
  return front?.id === id || (isNavigator(front) && isInFront(front, id));
}

/** Back to a route that is open already, closing what lies above it, or one step further. */
function open<L extends Level>(
  table: NavigatorTable,
  level: L,
  [name, ...deeper]: Way,
  record: NavigateRecord,
): L | undefined {
  const entry = entryOf(table, name);
  if (!entry) return undefined;
  const at = level.routes.findIndex(isNamed(name));
  const standing = level.routes[at] ?? start(entry);
  const route =
    deeper.length && entry.navigator && isNavigator(standing)
      ? open(entry.navigator, standing, deeper, record)
      : enter(entry, standing, record);
  return route && bringToFront(table, level, at, route);
}

function enter(
  { navigator }: RouteEntry<object>,
  standing: OpenRoute,
  { params, action }: Pick<NavigateRecord, 'params' | 'action'>,
): OpenRoute {
  const route = params ? { ...standing, params: { ...standing.params, ...params } } : standing;
  if (!navigator || !isNavigator(route)) return route;
  const to = action && wayTo(navigator, route, action.routeName);
  const next = to && open(navigator, route, to, action);
  return next ?? (route.routes.length ? route : { ...route, ...begin(navigator) });
}

function bringToFront<L extends Level>(
  table: NavigatorTable,
  level: L,
  at: number,
  route: OpenRoute,
): L {
  if (at >= 0 && at === level.index && level.routes[at] === route) return level;
  if (table.kind === 'tabs') return { ...level, index: at, routes: put(level.routes, at, route) };
  const standing = table.kind === 'stack' ? level.routes.slice(0, at < 0 ? undefined : at) : [];
  const below = standing.filter(({ routeName }) => !entryOf(table, routeName)?.givesWay);
  return { ...level, index: below.length, routes: [...below, route] };
}

/** Closes the route and all above it. The first route of a stack takes the stack along. */
function leave<L extends Level>(
  table: NavigatorTable,
  level: L,
  [name, ...deeper]: Way,
): L | undefined {
  const at = level.routes.findIndex(isNamed(name));
  const route = level.routes[at];
  if (!route) return undefined;
  const inner = entryOf(table, name)?.navigator;
  const left = inner && deeper.length && isNavigator(route) && leave(inner, route, deeper);
  if (left) return { ...level, routes: put(level.routes, at, left) };
  if (table.kind !== 'stack' || at === 0) return undefined;
  return { ...level, index: at - 1, routes: level.routes.slice(0, at) };
}

/** Changes the innermost stack in front that has both routes. */
function replace<L extends Level>(
  table: NavigatorTable,
  level: L,
  record: ReplaceRecord,
): L | undefined {
  const front = level.routes[level.index];
  const inner = front && entryOf(table, front.routeName)?.navigator;
  const next = inner && isNavigator(front) && replace(inner, front, record);
  if (next) return { ...level, routes: put(level.routes, level.index, next) };

  const entry = entryOf(table, record.routeName);
  const replaced = record.key ? level.routes.find(isKeyed(record.key)) : front;
  if (!entry || !replaced || table.kind !== 'stack') return undefined;
  const routes = level.routes
    .filter((route) => route === replaced || route.routeName !== entry.name)
    .map((route) => (route === replaced ? enter(entry, start(entry), record) : route));
  return { ...level, index: routes.length - 1, routes };
}

/** Navigators start anew. A screen that is open already, such as the spinner, goes on. */
function reset(
  table: NavigatorTable,
  level: Level,
  { index, actions }: ResetRecord,
): Level | undefined {
  const routes = actions.slice(0, index + 1).flatMap((action) => {
    const entry = entryOf(table, action.routeName);
    if (!entry) return [];
    const standing = entry.navigator ? undefined : level.routes.find(isNamed(entry.name));
    return enter(entry, start(entry, standing?.id), action);
  });
  return routes.length > index ? { index, routes } : undefined;
}

export function setParams<L extends Level>(
  level: L,
  [name, ...deeper]: Way,
  params: RouteParams,
): L {
  const routes = level.routes.map((route) => {
    if (route.routeName !== name) return route;
    if (deeper.length && isNavigator(route)) return setParams(route, deeper, params);
    return { ...route, params: { ...route.params, ...params } };
  });
  return { ...level, routes };
}

export const isNavigator = (route?: OpenRoute): route is OpenRoute & Level =>
  route?.routes !== undefined;

const entryOf = (table: NavigatorTable, name?: string): RouteEntry<object> | undefined =>
  table.routes.find((entry) => entry.name === name);
const nameOf = ({ routeName }: OpenRoute) => routeName;
const isNamed = (name?: string) => (route: OpenRoute) => route.routeName === name;
const isKeyed = (key: string) => (route: OpenRoute) => route.key === key;
const put = (routes: OpenRoute[], at: number, route: OpenRoute) =>
  routes.map((other, i) => (i === at ? route : other));
const within = (name: string, way?: Way) => way && [name, ...way];

function first<T>(places: T[], look: (place: T) => Way | undefined) {
  for (const place of places) {
    const way = look(place);
    if (way) return way;
  }
  return undefined;
}
