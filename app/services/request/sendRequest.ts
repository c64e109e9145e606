import { send } from '../../platform/sending';
import { NETWORK_ERROR_MESSAGE } from './ApiError';
import type { RequestOptions } from './buildConfig';

export const sendRequest = (address: string, options: RequestOptions): Promise<Response> =>
  send(address, options).catch(networkFailure);

/** Each platform has its own words for it; the app knows one. */
export function networkFailure(cause: unknown): never {
  throw new Error(NETWORK_ERROR_MESSAGE, { cause });
}
