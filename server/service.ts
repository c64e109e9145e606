/*
 * Puts the service together: one `Data`, one router, and the handlers in the order in which they
 * get to see a request. Refusals and unexpected errors from all of them end in `sendError`, which
 * picks the form of the reply by the path.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { control } from './control';
import { Data } from './Data';
import type { Env } from './Family';
import { families } from './families';
import { shopPictures } from './families/shopPictures';
import { sendPreparedReplies } from './preparedReplies';
import { listRequests } from './receivedRequests';
import { Refusal } from './refuse';
import { refuseStrangers } from './refuseStrangers';
import { rewardsPictures } from './rewards/pictures';
import { recogniseConsumer } from './signedIn';
import { sitePictures } from './sites/sitePictures';

/** A local service with data of its own. It answers requests, but listens on no port yet. */
export function createService() {
  const data = new Data();
  const routes = new Hono<Env>();
  routes.use(refuseStrangers, cors({ maxAge: 600 }));
  // Registered before `listRequests`, so calls that these four answer are neither listed nor open
  // to prepared replies.
  control(routes, data);
  shopPictures(routes, data);
  rewardsPictures(routes, data);
  sitePictures(routes, data);
  // Must stand before the families: a prepared reply has to come ahead of the real one.
  routes.use(listRequests(data), recogniseConsumer(data), sendPreparedReplies(data));
  for (const family of families) family(routes, data);

  routes.notFound((c) => {
    // Marks the request for the list as one that nobody answers, unlike a 404 that a family gives.
    c.set('isMissing', true);
    return sendError(c, new Refusal('not_found', 404));
  });
  routes.onError((error, c) => {
    // A refusal is an ordinary answer and is not logged; anything else is, and becomes a 500.
    if (error instanceof Refusal) return sendError(c, error);
    console.error(error);
    return sendError(c, new Refusal('internal_error', 500));
  });
  return routes;
}

function sendError(c: Context<Env>, { errorCode, status, message }: Refusal) {
  // Only a 401 differs on these paths; other errors share the common form.
  const isProxy = /^\/(au|nz|us|ca|gb)\//.test(c.req.path);
  if (isProxy && status === 401) {
    return c.json({ timestamp: new Date().toISOString(), error: 'Unauthorized', message }, 401);
  }
  return c.json({ errorCode, errorId: randomUUID(), message }, status);
}
