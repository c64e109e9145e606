import { cell } from '../cell';

/** The device storage: texts under keys. Outlives a restart of the app. */
export const items = cell<Readonly<Record<string, string>>>({}, 'storage.items');
