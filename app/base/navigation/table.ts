import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import type { NavigationRecord, NavigationRoute, NavigationState, RouteParams } from './records';
import type { NoParams, ParamsArgument, ParamsOf, RouteName } from './routes';

// How the route tables are written: which routes there are, and how each is presented.

/** What every screen, header and tab gets as `navigation`: its own route, and the ways out of it. */
export interface NavigationHandle<Params = RouteParams> {
  state: Omit<NavigationRoute, 'params'> & { params?: Params };
  navigate<Route extends RouteName>(routeName: Route, ...params: ParamsArgument<Route>): void;
  /** Puts another route in the place of this one. */
  replace<Route extends RouteName>(routeName: Route, ...params: ParamsArgument<Route>): void;
  dispatch(record: NavigationRecord): void;
  /** Leaves this route and all above it; nothing happens when it is gone. */
  goBack(): void;
  /** Leaves the whole stack this route stands in. */
  dismiss(): void;
  /** Back to the first route of the stack this route stands in. */
  popToTop(): void;
  setParams(params: Partial<Params>): void;
  isFocused(): boolean;
  /** Also beneath others. False for good once the route is left, even when another of its name opens. */
  isOpen(): boolean;
  /** Each time the route comes in front. Gives back the function that stops listening. */
  onFocus(listener: () => void): () => void;
}

/** The handle of this route; without a route, one whose parameters can't be read. */
export type NavigationOf<Route extends RouteName = never> = NavigationHandle<
  [Route] extends [never] ? NoParams : ParamsOf<Route>
>;

/** What the screen of this route gets: its parameters too, where its row says `hasParamInputs`. */
export type ScreenProps<Route extends RouteName = never> = {
  navigation: NavigationOf<Route>;
  /** The navigator that the screen is drawn round. */
  children?: ReactNode;
} & ([Route] extends [never]
  ? unknown
  : [Route] extends [RouteTable['withInputs']]
    ? ParamsOf<Route>
    : unknown);

export type StackOptions = StackNavigationOptions;
export type TabOptions = BottomTabNavigationOptions;
export type Options<O> = O | ((navigation: NavigationHandle) => O);

export interface RouteEntry<O = StackOptions> {
  name: string;
  /** Its segment in paths such as "tabs/orders/orderDetail". */
  path?: string;
  /** Left out: the screen that a feature registers under `name`. */
  screen?: string;
  /** A screen registered beside it is drawn round the navigator, which it gets as `children`. */
  navigator?: NavigatorTable;
  /** The screen gets the route's parameters as inputs, below the store's inputs of the same name. */
  hasParamInputs?: boolean;
  initialParams?: RouteParams;
  /** Nobody comes back to it: what opens above takes its place. */
  givesWay?: boolean;
  options?: Options<O>;
}

export interface StackTable {
  kind: 'stack';
  routes: readonly RouteEntry<StackOptions>[];
  /** Under each route's own options. */
  defaults?: Options<StackOptions>;
  /** No first route stands beneath the one that opens the stack. */
  hasNoStartPage?: boolean;
}
export interface TabTable {
  kind: 'tabs';
  routes: readonly TabEntry[];
  tabBar: ComponentType<TabBarProps>;
}
/** One child at a time; a child that was left starts anew. */
export interface SwitchTable {
  kind: 'switch';
  routes: readonly RouteEntry<StackOptions>[];
}
export type NavigatorTable = StackTable | TabTable | SwitchTable;

export interface TabEntry extends RouteEntry<TabOptions> {
  label: () => string;
  /** Name of the tab's icon in the kit. */
  icon: string;
  hasBadge?: boolean;
  /** Before the tab opens. */
  onPress?: (navigation: NavigationHandle) => void;
  isTabBarVisible?: (tab: NavigationRoute) => boolean;
}

export interface TabBarProps {
  state: NavigationState;
  tabs: readonly TabEntry[];
  /** The press handler of the tab, then the tab itself. */
  press: (tab: TabEntry) => void;
}
