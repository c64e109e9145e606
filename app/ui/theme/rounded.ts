import { corners, each } from './Atom';

/** All four corners at once. */
export const rounded = (radius: number) => each(corners, radius);
