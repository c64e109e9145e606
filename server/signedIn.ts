import type { MiddlewareHandler } from 'hono';
import type { Account } from './Account';
import type { Data } from './Data';
import type { Call, Env } from './Family';
import { refuse } from './refuse';
import { accountOf, findSession } from './sessions';

/** The consumer who called last. Web pages and the phone's panel are asked for without a token: they go by it. */
export const lastCaller = (): { account?: Account } => ({});

/** Tells by the access token who asks. A token that counts no more is refused, whatever the call. */
export const recogniseConsumer =
  (data: Data): MiddlewareHandler<Env> =>
  async (c, next) => {
    const header = c.req.header('authorization');
    if (header !== undefined) {
      const session = findSession(data, header.replace(/^Bearer /, ''));
      const account = session && accountOf(data, session);
      if (!account) refuse('unauthorized', 401);
      c.set('session', session);
      c.set('account', account);
      data.get(lastCaller).account = account;
    }
    await next();
  };

/** The account that asks; a call without one is refused. */
export const signedIn = (c: Call) => c.var.account ?? refuse('unauthorized', 401);

/** The session of the call's access token. */
export const sessionOf = (c: Call) => c.var.session ?? refuse('unauthorized', 401);
