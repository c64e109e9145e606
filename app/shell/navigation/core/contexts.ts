import { createContext } from 'react';
import type { AnyScreens } from '../../../base/Feature';
import { type Course, createCourse } from './createCourse';

/** The same for the whole app. */
export const DrawingContext = createContext<{ course: Course; screens: AnyScreens }>({
  course: createCourse({ kind: 'stack', routes: [] }),
  screens: {},
});

/** Of the navigator that draws a route: the `id` of the route in front, and of all that can be seen. */
export const LevelContext = createContext<{ front?: number; visible: number[] }>({ visible: [] });
