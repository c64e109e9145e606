import { setTimeout as wait } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler } from 'hono';
import { tryDecode } from 'hono/utils/url';
import { z } from 'zod';
import type { Data } from './Data';
import type { Env } from './Family';

export const preparedReply = z.object({
  method: z.string(),
  /** "consumers/orders", whatever version or country stands before it; "*" is any one part. */
  path: z.string(),
  /** Without it the call is done and answered as always, if late. */
  status: z.number().optional(),
  /** A text goes out as it is, everything else as JSON; without it the reply is empty. */
  body: z.unknown().optional(),
  /** Milliseconds until the reply goes out, unless it is released before. */
  delay: z.number().optional(),
  /** Cut the connection; nothing is done. */
  drop: z.boolean().optional(),
  /** For how many requests; one by itself. */
  times: z.number().default(1),
});

export type PreparedReply = z.output<typeof preparedReply>;

export const preparedReplies = (): PreparedReply[] => [];

const held = () => ({ until: new AbortController() });

export function releaseReplies(data: Data) {
  data.get(held).until.abort();
  data.get(held).until = new AbortController();
}

export const sendPreparedReplies =
  (data: Data): MiddlewareHandler<Env> =>
  async (c, next) => {
    const reply = takeReply(data.get(preparedReplies), c.req.method, c.req.path);
    if (!reply) return next();

    const { signal } = data.get(held).until;
    if (!reply.status && !reply.drop) await next();
    if (reply.delay) await wait(reply.delay, null, { signal, ref: false }).catch(() => {});
    if (reply.drop) {
      c.set('isCut', true);
      c.env?.incoming?.socket.destroy();
      return RESPONSE_ALREADY_SENT;
    }
    if (!reply.status) return;
    return toResponse(reply.status, reply.body);
  };

const neverWithBody = [204, 205, 304];

function toResponse(status: number, body: unknown) {
  if (body === undefined || neverWithBody.includes(status)) return new Response(null, { status });
  if (typeof body === 'string') {
    return new Response(body, { status, headers: { 'content-type': 'text/html' } });
  }
  return Response.json(body, { status });
}

function takeReply(replies: PreparedReply[], method: string, path: string) {
  const asked = partsOf(path);
  const index = replies.findIndex(
    (reply) => reply.method === method && isSamePath(partsOf(reply.path), asked),
  );
  const reply = replies[index];
  if (reply && --reply.times <= 0) replies.splice(index, 1);
  return reply;
}

/** "/v1/consumers/kim%40example.com": "consumers", "kim@example.com". */
const partsOf = (path: string) =>
  path
    .replace(/^\//, '')
    .replace(/^(api\/v1|v1|v2|au|nz|us|ca|gb)\//, '')
    .split('/')
    .map((part) => tryDecode(part, decodeURIComponent));

const isSamePath = (wanted: string[], asked: string[]) =>
  wanted.length === asked.length &&
  wanted.every((part, index) => part === '*' || part === asked[index]);
