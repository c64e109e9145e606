import type { ComponentType } from 'react';
import type { Reducer } from 'redux';

/** What a folder of the app brings along. The shell puts it into its places by name. */
export interface Feature {
  /** By the slice's key in the store. */
  reducers?: { [Slice in keyof StoreState]?: Reducer<StoreState[Slice]> };
  /** Root workflows by name; they run as long as the app. */
  workflows?: Record<string, () => Generator>;
  /** By route name. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen has inputs of its own
  screens?: Record<string, ComponentType<any>>;
}

declare global {
  /** The store's state. Each slice adds itself beside its reducer. */
  interface StoreState {}
}
