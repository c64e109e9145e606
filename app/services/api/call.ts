import type { Region } from '../../base/settings';
import {
  buildCoreV2Url,
  buildKesselCorpUrl,
  buildMobileApiProxyUrl,
  buildStoresUrl,
} from '../request/addresses';
import { buildConfig, type RequestOptions } from '../request/buildConfig';
import { parseResponse } from '../request/parseResponse';
import { sendRequest } from '../request/sendRequest';
import { withTimeout } from '../request/withTimeout';

export type Id = string | number;
export type MaybeRegion = Region | null | undefined;

type Options = Parameters<typeof buildConfig>[0];
type Headers = Record<string, string>;

/** What a call sends, and where to below the address of its service. */
type Call = Options & { path: string };

/** One that changes something at the service: `errand` sends it. */
type Change = Call & { method: 'POST' | 'PUT' | 'DELETE' };

export const get = (path: string): Call => ({ path });
export const post = (path: string, body?: unknown, headers?: Headers): Change => ({
  path,
  method: 'POST',
  body,
  headers,
});
export const put = (path: string, body?: unknown): Change => ({ path, method: 'PUT', body });
export const remove = (path: string, body?: unknown): Change => ({ path, method: 'DELETE', body });

/** A call that changes nothing that anybody sees: it gives a token or a trace, sends a code, asks or tells something. */
export const unseen = (call: Change): Call => call;
/** A change whose own workflow finds out what became of it when no answer comes. */
export const lookedUp = (call: Change): Call => call;
/** A payment: `takePayment` alone sends it, and keeps it in doubt until the order tells. */
export const payment = (call: Change): Call => call;

/** A path with ids and the like in it. Whatever they hold, each stays the one segment that it is. */
export const path = (texts: TemplateStringsArray, ...segments: Id[]) =>
  String.raw({ raw: texts }, ...segments.map(encodeSegment));

function encodeSegment(segment: Id) {
  if (segment === '.' || segment === '..') throw new Error(`No segment of a path: "${segment}"`);
  return encodeURIComponent(segment);
}

/** Sends the request as it is given and reads its reply. */
export const exchange = (address: string, options: RequestOptions) =>
  withTimeout(sendRequest(address, options)).then(parseResponse);

/** Sends a request with all that ours carry. */
export const request = (address: string, options?: Options) =>
  exchange(address, buildConfig(options));

const toCore = ({ path, ...options }: Call, region: MaybeRegion) =>
  request(buildKesselCorpUrl(path, region), options);

/** What may go out without `errand`: no change, unless it says by one of the marks above why it may. */
type Told<Sent extends Call> = Sent extends Change ? never : Sent;

export const toConsumerApi = <Sent extends Call>(call: Told<Sent>, region: MaybeRegion) =>
  toCore(call, region);

export const toConsumerApiV2 = <Sent extends Call>(call: Told<Sent>, region: MaybeRegion) => {
  const { path, ...options }: Call = call;
  return request(buildCoreV2Url(path, region), options);
};

// Functions for request actions take what the kind of the request brings along, then the call's own arguments.

export type Row<Args extends unknown[], Result = Call> = (...args: Args) => Result;

declare const isChange: unique symbol;
/** The reply to a change. By this mark the type check knows what `errand` must send. */
export interface ChangeReply {
  readonly [isChange]: true;
}
type Sending<Args extends unknown[], Sent extends Call> = (
  ...args: Args
  // biome-ignore lint/suspicious/noExplicitAny: each call has a reply of its own
) => Sent extends Change ? Promise<any> & ChangeReply : Promise<any>;

export const consumerApi =
  <Args extends unknown[], Sent extends Call>(row: Row<Args, Sent>) =>
  (accessToken?: string, region?: MaybeRegion) =>
    (async (...args) => toCore({ ...row(...args), accessToken }, region)) as Sending<Args, Sent>;

export const proxyApi =
  <Args extends unknown[], Sent extends Call>(row: Row<Args, Sent>) =>
  (countryCode: string, accessToken?: string, region?: MaybeRegion) =>
    (async (...args) => {
      const { path, ...options } = row(...args);
      return request(buildMobileApiProxyUrl(countryCode, path, region), {
        ...options,
        accessToken,
      });
    }) as Sending<Args, Sent>;

/** Sends no token, whatever the request brings along. */
export const storeDirectory =
  <Args extends unknown[]>(row: Row<Args, string>) =>
  () =>
  async (...args: Args) =>
    request(buildStoresUrl(row(...args)));

/** Sends the token if the request brings one along. */
export const personalStoreDirectory =
  <Args extends unknown[]>(row: Row<Args, string>) =>
  (_countryCode: string, accessToken?: string) =>
  async (...args: Args) =>
    request(buildStoresUrl(row(...args)), { accessToken });
