import { cell } from '../cell';

/** Names of the cookies that requests and web views were given. */
export const names = cell<readonly string[]>([], 'cookies.names');
/** They can't be cleared. */
export const isStuck = cell(false);
