import { createContext } from 'react';
import type { NavigationHandle } from './table';

export const RouteContext = createContext<NavigationHandle | undefined>(undefined);

/** True while the route and all it lies in are in front. */
export const FocusContext = createContext(true);
