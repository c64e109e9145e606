import type { Family } from '../Family';

/** Stands in for the outside service to which sign-ups, logins and purchases are reported. */
export const conversions: Family = (routes) => {
  routes.get('/ddm/activity/*', (c) => c.html(''));
};
