import type { ApiError } from './ApiError';
import { networkFailure } from './sendRequest';

/** The reply's JSON. A successful reply without any gives an empty record. */
export async function parseResponse(reply: Response): Promise<unknown> {
  const body = readJson(await reply.text().catch(networkFailure));
  if (reply.ok) return body;
  const failure: ApiError = { error: reply.status, json: readRefusal(body) };
  throw failure;
}

/** A code or message that is no text counts as none. */
function readRefusal(body: unknown): ApiError['json'] {
  const isUsable = ([name, value]: [string, unknown]) =>
    typeof value === 'string' || (name !== 'errorCode' && name !== 'message');
  return typeof body === 'object'
    ? Object.fromEntries(Object.entries(body ?? {}).filter(isUsable))
    : {};
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}
