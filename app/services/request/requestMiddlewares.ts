import type { RequestOptions } from './buildConfig';
import { requestContext } from './requestContext';
import { generateTLHeaders, type RequestHeaders } from './tlHeaders';
import { FETCH_TIMEOUT, withTimeout } from './withTimeout';

export interface OutgoingRequest {
  url: string;
  options: RequestOptions;
}

/** One step on a request's way out. The first of a client's steps sees it first, the last hands it to the network. */
export type RequestStep = <Request extends OutgoingRequest>(
  request: Request,
  next: (request: Request) => Promise<Response>,
) => Promise<Response>;

/** A copy with another address, or with more headers. */
const modifyRequest = <Request extends OutgoingRequest>(
  request: Request,
  { url = request.url, headers }: { url?: string; headers?: RequestHeaders },
) => ({
  ...request,
  url,
  options: { ...request.options, headers: { ...request.options.headers, ...headers } },
});

/** The clients pass a path; the rule makes the address of it. */
export const url =
  (rule: (path: string) => string): RequestStep =>
  (request, next) =>
    next(modifyRequest(request, { url: rule(request.url) }));

export const tolvenarHeaders = (): RequestStep => (request, next) =>
  next(modifyRequest(request, { headers: { ...generateTLHeaders(), ...request.options.headers } }));

/** Always there: the service refuses an empty token as it refuses an expired one. */
export const bearerAuthHeader = (): RequestStep => (request, next) =>
  next(
    modifyRequest(request, {
      headers: { Authorization: `Bearer ${requestContext.getCurrentAccessToken()}` },
    }),
  );

/** The calls about single-use cards want to know the country. */
export const ghostCardHeaders = (): RequestStep => (request, next) =>
  next(
    request.url.includes('single_use_cards')
      ? modifyRequest(request, { headers: { 'TL-COUNTRYCODE': requestContext.getCountryCode() } })
      : request,
  );

export const timeout =
  (milliseconds?: number): RequestStep =>
  (request, next) =>
    withTimeout(next(request), milliseconds || FETCH_TIMEOUT);
