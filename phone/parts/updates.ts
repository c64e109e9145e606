import { cell } from '../cell';

/** Name of the over-the-air update that the app takes for the running one. Nothing is ever installed here. */
export const label = cell('', 'updates.label');
