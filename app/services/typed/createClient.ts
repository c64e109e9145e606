/*
 * Turns a record of call definitions into functions of the same names. Each one splits its single
 * record of fields into path, query and body, passes the request to send, and matches the reply
 * against the call's scenarios. The primary scenario resolves with the data, any other match
 * throws KnownError, and no match throws UnknownScenario.
 */
import type * as z from 'zod';
import { path } from '../api/call';
import { networkFailure } from '../request/sendRequest';
import { KnownError, UnknownScenario } from './callErrors';
import type { CallDefinition } from './createCall';
import type { CallRequest, Send } from './createFetch';

type Fields = Record<string, unknown>;
/**
 * A call without a schema for one part adds no fields here, as object leaves an intersection with
 * other object types unchanged.
 */
type InputOf<Schema> = Schema extends z.ZodType<unknown, object> ? z.input<Schema> : object;
type ParamsOf<Call extends CallDefinition> = InputOf<Call['urlParamSchema']> &
  InputOf<Call['urlQuerySchema']> &
  InputOf<Call['requestSchema']>;
type DataOf<Call extends CallDefinition> =
  Extract<Call['scenarios'][number], { primary: true }> extends { schema: infer Schema }
    ? z.output<Schema>
    : never;

/** Sends one record that holds the fields for path, query and body together. */
export interface TypedCall<Params extends object, Data> {
  /**
   * The argument may be left out only when no field is required.
   */
  (
    ...params: object extends Params ? [params?: Params] : [params: Params]
  ): Promise<{
    data: Data;
  }>;
  call: CallDefinition;
}
type Client<Calls extends Record<string, CallDefinition>> = {
  [Name in keyof Calls]: TypedCall<ParamsOf<Calls[Name]>, DataOf<Calls[Name]>>;
};

export const createClient = <Calls extends Record<string, CallDefinition>>(
  calls: Calls,
  send: Send,
) =>
  Object.fromEntries<unknown>(
    Object.entries(calls).map(([name, call]) => [
      name,
      Object.assign(
        async (params: Fields = {}) => readReply(call, await send(requestFor(call, params))),
        { call },
      ),
    ]),
  ) as Client<Calls>;

/** What the path does not take goes into the query of a GET, and into the body of all others. */
function requestFor(call: CallDefinition, params: Fields): CallRequest {
  const { method } = call;
  // A copy, because the fields used in the path are deleted below and the caller's record must
  // stay as it was.
  const others = { ...params };
  const url = call.url.replace(/:(\w+)/g, (_, name: string) => {
    delete others[name];
    return path`${String(params[name])}`;
  });
  if (method === 'GET') return { call, url: url + queryOf(others), options: { method } };
  const headers = { 'Content-Type': 'application/json' };
  return { call, url, options: { method, headers, body: JSON.stringify(others) } };
}

function queryOf(fields: Fields) {
  // undefined leaves a field out. Arrays become one text joined by commas, so { include:
  // ['top_products'] } gives include=top_products.
  const pairs = Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
}

async function readReply(call: CallDefinition, reply: Response) {
  // Read once, before the loop, since the body of a Response can not be read again for the next
  // scenario.
  const body = readJson(await reply.text().catch(networkFailure));
  const differences: string[] = [];
  for (const scenario of call.scenarios) {
    if (scenario.response.status !== reply.status) continue;
    const { data, error } = scenario.schema.safeParse(body);
    if (error)
      differences.push(...error.issues.map((issue) => `${issue.path.join('.')}: ${issue.message}`));
    else if (scenario.primary) return { data };
    else throw new KnownError(scenario, data);
  }
  // differences is empty when no scenario has the reply's status.
  throw new UnknownScenario(call, reply.status, differences);
}

/** The text itself when it is no JSON. */
function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
