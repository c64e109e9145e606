import type { MiddlewareHandler } from 'hono';
import type { Data } from './Data';
import type { Env } from './Family';
import { hideSecrets, hideSecretsInQuery } from './hideSecrets';

const MOST_KEPT = 500;

/** A request as it came, without its secrets. */
export interface ReceivedRequest {
  at: string;
  method: string;
  /** With its query. */
  path: string;
  headers: unknown;
  body: unknown;
  /** Who is signed in with the request's access token. */
  email: string | null;
  /** Null until the reply goes out, and for good when the connection was cut. */
  status: number | null;
  milliseconds: number | null;
  /** Nobody answers such a call. */
  isMissing: boolean;
}

export const receivedRequests = (): ReceivedRequest[] => [];

export const listRequests =
  (data: Data): MiddlewareHandler<Env> =>
  async (c, next) => {
    if (c.req.path.startsWith('/control/')) return next();
    const start = performance.now();
    const isJson = c.req.header('content-type')?.includes('json');
    const entry: ReceivedRequest = {
      at: new Date().toISOString(),
      method: c.req.method,
      path: hideSecretsInQuery(c.req.url.replace(/^\w+:\/\/[^/]+/, '')),
      headers: hideSecrets(c.req.header()),
      body: isJson ? hideSecrets(await c.req.json().catch(() => null)) : null,
      email: null,
      status: null,
      milliseconds: null,
      isMissing: false,
    };
    const list = data.get(receivedRequests);
    list.push(entry);
    if (list.length > MOST_KEPT) list.shift();

    await next();

    entry.email = c.var.account?.email ?? null;
    entry.isMissing = c.var.isMissing ?? false;
    if (c.var.isCut) return;
    entry.status = c.res.status;
    entry.milliseconds = Math.round(performance.now() - start);
  };
