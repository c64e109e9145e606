import { cell } from '../cell';

/** The device storage: texts under keys. Outlives a restart of the app. */
export const items = cell<Readonly<Record<string, string>>>({}, 'storage.items');
/** Every call fails, as on a phone whose memory is full or damaged. */
export const isFailing = cell(false, 'storage.isFailing');
