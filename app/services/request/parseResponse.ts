import type { ApiError } from './ApiError';
import { networkFailure } from './sendRequest';
import { wellFormed } from './wellFormed';

/** The reply's JSON. A successful reply without any gives an empty record. */
export async function parseResponse(reply: Response): Promise<unknown> {
  const body = wellFormed(readJson(await reply.text().catch(networkFailure)));
  if (reply.ok) return body;
  const failure: ApiError = {
    error: reply.status,
    json: typeof body === 'object' ? { ...body } : {},
  };
  throw failure;
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}
