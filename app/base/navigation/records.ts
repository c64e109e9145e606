import type { Action } from 'redux';

// The records by which the app moves, and the state they change. All are plain data.

export const NAVIGATE = 'Navigation/NAVIGATE';
export const RESET = 'Navigation/RESET';
export const REPLACE = 'Navigation/REPLACE';
export const BACK = 'Navigation/BACK';

/** For watchers that wait for any move. */
export const isNavigation = ({ type }: Action<string>) => type.startsWith('Navigation/');

/** Inputs of a route. Some hold functions, so they are not always JSON. */
// biome-ignore lint/suspicious/noExplicitAny: each screen checks its own
export type RouteParams = Record<string, any>;

interface Move {
  /** Leads the consumer to where an error can be mended, so its text goes along. */
  keepsErrors?: boolean;
}
export interface NavigateRecord extends Move {
  type: typeof NAVIGATE;
  routeName: string;
  key?: string;
  params?: RouteParams;
  /** What the navigator under `routeName` does once it is open. */
  action?: NavigateRecord;
  /** Tabs that the consumer doesn't have: the route is looked for elsewhere. */
  avoids?: readonly string[];
}
export interface ResetRecord {
  type: typeof RESET;
  /** The active one of `actions`. */
  index: number;
  key?: string | null;
  /** One for each route of the new stack, bottom first. */
  actions: NavigateRecord[];
}
export interface ReplaceRecord {
  type: typeof REPLACE;
  key?: string;
  newKey?: string;
  routeName: string;
  params?: RouteParams;
}
export interface BackRecord extends Move {
  type: typeof BACK;
  /** The route that is left, with all above it. Without it: one step back. */
  key?: string;
}
export type NavigationRecord = NavigateRecord | ResetRecord | ReplaceRecord | BackRecord;

export interface NavigationState {
  /** The active one of `routes`. */
  index: number;
  routes: NavigationRoute[];
}
/** A route that is itself a navigator has `index` and `routes` of its own. */
export interface NavigationRoute extends Partial<NavigationState> {
  /** Opened anew, a route has another. */
  id?: number;
  key: string;
  routeName: string;
  params?: RouteParams;
}
