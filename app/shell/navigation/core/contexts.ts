import { createContext } from 'react';
import type { AnyScreens } from '../../../base/Feature';
import { type Course, createCourse } from './createCourse';

export interface Drawing {
  course: Course;
  screens: AnyScreens;
  /** Stands in for the screens that have not come yet; absent once all are there. */
  Awaited?: AnyScreens[string];
}

/** The same for the whole app. */
export const DrawingContext = createContext<Drawing>({
  course: createCourse({ kind: 'stack', routes: [] }),
  screens: {},
});

/** Of the navigator that draws a route: the `id` of the route in front, and of all that can be seen. */
export const LevelContext = createContext<{ front?: number; visible: number[] }>({ visible: [] });
