import type { MiddlewareHandler } from 'hono';
import { isThisMachine } from './isThisMachine';

/** A web page from elsewhere can reach this machine, too: by a name of its own, or from its own origin. */
export const refuseStrangers: MiddlewareHandler = async (c, next) => {
  const host = c.req.header('host') ?? new URL(c.req.url).host;
  const origin = c.req.header('origin');
  const withSites = !c.req.path.startsWith('/control/');
  const isWelcome = [`http://${host}`, origin ?? `http://${host}`].every((address) =>
    isThisMachine(address, { withSites }),
  );
  return isWelcome ? next() : c.text('The local service answers this machine only.', 403);
};
