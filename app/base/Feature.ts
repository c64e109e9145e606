import type { ComponentType } from 'react';
import type { Reducer } from 'redux';
import type { RouteName } from './navigation/routes';
import type { ScreenProps } from './navigation/table';

/** What a folder's `feature.ts` brings to the store. The shell puts it into its place by name. */
export interface Feature {
  /** By the slice's key in the store. */
  reducers?: { [Slice in keyof StoreState]?: Reducer<StoreState[Slice]> };
  /** Root workflows by name; they run as long as the app. */
  workflows?: Record<string, () => Generator>;
}

/** What a folder's `screens.ts` brings, by route name. */
export type Screens = { [Route in RouteName]?: ComponentType<ScreenProps<Route>> };

/** Screens as a navigator draws them, whatever its routes are called. */
// biome-ignore lint/suspicious/noExplicitAny: each screen has inputs of its own
export type AnyScreens = Partial<Record<string, ComponentType<any>>>;

declare global {
  /** The store's state. Each slice adds itself beside its reducer. */
  interface StoreState {}
}
