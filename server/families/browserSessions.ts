/*
 * Lists the browser logins of the signed-in consumer and removes one by its type and id. The list
 * is seeded per account, and the removal changes it in place, so both routes work on the same
 * array.
 */
import type { Account } from '../Account';
import { perAccount } from '../accounts';
import { HOUR } from '../durations';
import type { Family } from '../Family';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

interface BrowserLogin {
  id: string;
  type: string;
  device: string;
  location?: string;
  browser: string;
  lastLoginAt: string;
}

const browserLogins = perAccount(seededLogins);

/** Where else the consumer is signed in: the service's web site in a browser. */
export const browserSessions: Family = (routes, data) => {
  routes.get('/v1/consumers/sessions', (c) => c.json(data.get(browserLogins)(signedIn(c))));

  routes.delete('/v1/consumers/sessions/:type/:id', (c) => {
    const logins = data.get(browserLogins)(signedIn(c));
    const { type, id } = c.req.param();
    const index = logins.findIndex((login) => login.type === type && login.id === id);
    // Must come before the removal: splice with an index of -1 would take the last login off the
    // list.
    if (index < 0) refuse('not_found', 404);
    logins.splice(index, 1);
    return c.json({});
  });
};

/** One of them now, one from nowhere known. */
function seededLogins({ profile, isSignedUpHere }: Account): BrowserLogin[] {
  // An account that signed up on this server has no earlier logins to show.
  if (isSignedUpHere) return [];
  // Counted back from the moment of seeding: 50 hours is a little over two days, 960 hours is 40
  // days.
  const ago = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString();
  const location = profile?.address.suburb;
  return [
    { id: '301', device: 'Laptop', browser: 'Firefox', location, lastLoginAt: ago(0) },
    { id: '302', device: 'Tablet', browser: 'Safari', lastLoginAt: ago(50) },
    { id: '303', device: 'Desktop', browser: 'Chrome', location, lastLoginAt: ago(960) },
  ].map((login) => ({ type: 'PORTAL', ...login }));
}
