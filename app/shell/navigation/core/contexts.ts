import { createContext } from 'react';
import type { Screens } from '../../registry/Feature';
import type { NavigationHandle } from '../table';
import { type Course, createCourse } from './createCourse';

/** The same for the whole app. */
export const DrawingContext = createContext<{ course: Course; screens: Screens }>({
  course: createCourse({ kind: 'stack', routes: [] }),
  screens: {},
});

/** Of the navigator that draws a route: the `id` of the route in front, and of all that can be seen. */
export const LevelContext = createContext<{ front?: number; visible: number[] }>({ visible: [] });

export const RouteContext = createContext<NavigationHandle | undefined>(undefined);

/** True while the route and all it lies in are in front. */
export const FocusContext = createContext(true);
