import { type ReactElement, useContext, useState } from 'react';
import type { RouteParams } from '../../../base/navigation/records';
import type {
  NavigationHandle,
  Options,
  RouteEntry,
  StackOptions,
  TabOptions,
} from '../../../base/navigation/table';
import { DrawingContext } from './contexts';
import type { Level, OpenRoute } from './state';

/** What the library's views want to know of a route. */
export interface Descriptor<O> {
  id: number;
  route: { key: string; name: string; params?: RouteParams };
  options: O;
  /** For the library's header: its back button, and on iPhones a search bar that no screen shows. */
  navigation: {
    isFocused(): boolean;
    canGoBack(): boolean;
    dispatch(): void;
    addListener(): () => void;
  };
  render(): ReactElement;
}

export type Draw = (entry: RouteEntry<object>, route: OpenRoute) => ReactElement;

/** One for each open route. Only a route that changed gets a new one, and is drawn anew. */
export function useDescriptors<O extends StackOptions | TabOptions>(
  { routes: entries, defaults }: { routes: readonly RouteEntry<O>[]; defaults?: Options<O> },
  level: Level,
  draw: Draw,
  complete: (options: O) => O,
): Descriptor<O>[] {
  const { course } = useContext(DrawingContext);
  const [known] = useState(() => new WeakMap<OpenRoute, Descriptor<O>>());

  return level.routes.flatMap((route) => {
    const entry = entries.find(({ name }) => name === route.routeName);
    if (!entry) return [];
    const descriptor = known.get(route) ?? describe(entry, route);
    known.set(route, descriptor);
    return descriptor;
  });

  function describe(entry: RouteEntry<O>, route: OpenRoute): Descriptor<O> {
    const handle = course.handle(route);
    const element = draw(entry, route);
    const options = { ...resolve(defaults, handle), ...resolve(entry.options, handle) } as O;
    return {
      id: route.id,
      route: { key: `${route.routeName}-${route.id}`, name: route.routeName, params: route.params },
      options: complete(options),
      navigation: {
        isFocused: handle.isFocused,
        canGoBack: () => true,
        dispatch: handle.goBack,
        addListener: () => () => {},
      },
      render: () => element,
    };
  }
}

const resolve = <O extends object>(options: Options<O> | undefined, handle: NavigationHandle) =>
  typeof options === 'function' ? options(handle) : options;
