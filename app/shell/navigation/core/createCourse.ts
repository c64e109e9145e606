import {
  BACK,
  NAVIGATE,
  type NavigationRecord,
  type NavigationState,
  REPLACE,
  type RouteParams,
} from '../../../base/navigation/records';
import type { NavigationHandle, NavigatorTable } from '../../../base/navigation/table';
import {
  begin,
  change,
  isInFront,
  type Level,
  levelAt,
  type OpenRoute,
  setParams,
  type Way,
  wayToOpen,
} from './state';

export type StateChange = (
  previous: NavigationState,
  next: NavigationState,
  record: NavigationRecord,
) => void;

export type Course = ReturnType<typeof createCourse>;

/** Keeps where the consumer is, and gives each open route its handle. */
export function createCourse(table: NavigatorTable) {
  let state = begin(table);
  let report: StateChange | undefined;
  const unreported: Parameters<StateChange>[] = [];
  const listeners = new Set<() => void>();
  const focusListeners = new Set<{ id: number; listener: () => void }>();
  const handles = new WeakMap<OpenRoute, NavigationHandle>();

  function stand(next: Level) {
    state = next;
    for (const listener of listeners) listener();
  }

  function dispatch(record: NavigationRecord, way?: Way): boolean {
    const previous = state;
    const next = change(table, previous, record, way);
    if (!next || next === previous) return false;
    stand(next);
    unreported.push([previous, next, record]);
    // A change made while another is reported waits for its turn.
    if (unreported.length > 1) return true;
    try {
      for (const each of unreported) report?.(...each);
    } finally {
      unreported.length = 0;
    }
    return true;
  }

  /** Empty when the route is gone. */
  const wayOf = (id: number) => wayToOpen(state, (route) => route.id === id) ?? [];

  function createHandle(route: OpenRoute): NavigationHandle {
    const { id } = route;
    const leave = (to: Way) => {
      const key = to.at(-1);
      if (key) dispatch({ type: BACK, key }, to);
    };
    return {
      state: route,
      navigate: (routeName: string, params?: RouteParams) =>
        dispatch({ type: NAVIGATE, routeName, params }),
      replace: (routeName: string, params?: RouteParams) =>
        dispatch({ type: REPLACE, key: route.key, routeName, params }),
      dispatch: (record) => dispatch(record),
      goBack: () => leave(wayOf(id)),
      dismiss: () => leave(wayOf(id).slice(0, -1)),
      popToTop() {
        const stack = wayOf(id).slice(0, -1);
        const second = levelAt(state, stack)?.routes[1];
        if (second) leave([...stack, second.routeName]);
      },
      setParams(params: RouteParams) {
        const to = wayOf(id);
        if (to.length) stand(setParams(state, to, params));
      },
      isFocused: () => isInFront(state, id),
      isOpen: () => wayOf(id).length > 0,
      onFocus(listener) {
        const entry = { id, listener };
        focusListeners.add(entry);
        return () => focusListeners.delete(entry);
      },
    };
  }

  return {
    state: () => state,
    /** False for the first screen of the app or of a tab. */
    canLeave(id: number) {
      const to = wayOf(id);
      const next = change(table, state, { type: BACK, key: to.at(-1) }, to);
      return next !== undefined && next !== state;
    },
    dispatch,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    reportTo(next?: StateChange) {
      report = next;
    },
    handle(route: OpenRoute): NavigationHandle {
      const handle = handles.get(route) ?? createHandle(route);
      handles.set(route, handle);
      return handle;
    },
    /** As a swipe leaves a route: the record names none. */
    swipeAway: (id: number) => dispatch({ type: BACK }, wayOf(id)),
    /** The tab and nothing else of its name. */
    openTab: ({ id, routeName }: OpenRoute) => dispatch({ type: NAVIGATE, routeName }, wayOf(id)),
    cameInFront(id: number) {
      for (const entry of [...focusListeners]) if (entry.id === id) entry.listener();
    },
  };
}
