import { cell } from '../cell';

/** Names of the cookies that requests and web views were given. */
export const names = cell<readonly string[]>([], 'cookies.names');
/** Sites that have stored something in a web view besides: in its local storage, a database or a cache. */
export const siteData = cell<readonly string[]>([], 'cookies.siteData');
/** They can't be cleared. */
export const isStuck = cell(false);
