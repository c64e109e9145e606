import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setSettings } from '../../base/settings';
import { phonePart } from '../../platform/phonePart';
import { requestContext } from '../request/requestContext';

// For the tests of the calls: what leaves the phone for each of them.

/** The service, as far as these tests need one: every call gets the same answer. */
export const fetch = vi.spyOn(globalThis, 'fetch');

beforeEach(() => {
  fetch
    .mockReset()
    .mockImplementation(async () => Response.json({ id: '1', countryCode: 'NZ' }, { status: 201 }));
  const byRegion = (path: string) => ({
    OCEANIA: `http://oceania/${path}`,
    NORTH_AMERICA: `http://america/${path}`,
    EUROPE: `http://europe/${path}`,
  });
  setSettings({
    ...phonePart('host').appSettings(),
    defaultRegion: 'OCEANIA',
    serverHostsByRegion: byRegion('v1/'),
    mobileApiProxyHostByRegion: byRegion('proxy/'),
    storeHost: 'http://stores/',
    conversions: { host: 'http://pings/', advertiserId: '1000001' },
  });
  requestContext.setCurrentLocale('en-NZ');
});
afterEach(() => {
  vi.useRealTimers();
});
afterAll(() => {
  fetch.mockRestore();
});

/** The device id that goes into bodies. */
export const deviceId = expect.stringMatching(/^(\w+)\1$/);

/** The one request that went out. Headers that most have are told in short. */
async function sent() {
  expect(fetch).toHaveBeenCalledOnce();
  const [address, options] = fetch.mock.calls[0] ?? [];
  const request = new Request(address as string, options);
  const headers = Object.fromEntries(request.headers);
  const { authorization: token, 'content-type': type, 'user-agent': agent, ...others } = headers;
  const special = Object.entries(others).filter(([name]) => !name.startsWith('tl-'));
  const body = await request.text();
  return {
    call: `${request.method} ${request.url}`,
    body: type === 'application/json' && body ? JSON.parse(body) : body || undefined,
    headers: Object.fromEntries(special),
    token,
    type: type?.split(';')[0],
    tellsOfPhone: !!agent && 'tl-device-id' in headers,
  };
}

interface Usual {
  /** Where the calls go; the rows tell the rest of the address. */
  to: string;
  token?: boolean;
  type?: string;
  tellsOfPhone?: boolean;
}

/** Gives the function that tests calls of the family, and sees to it that each has a row. */
export function callsOf<Family extends Record<string, unknown>>(family: Family) {
  type Row = [
    name: keyof Family & string,
    args: unknown[],
    call: string,
    body?: unknown,
    headers?: object,
  ];
  const covered = new Set<string>();

  test('every call is tested', () => {
    const calls = Object.keys(family).filter((name) => typeof family[name] === 'function');
    expect(calls.filter((name) => !covered.has(name))).toEqual([]);
  });

  /** `context` is what a request action brings along; without one the call takes all its arguments at once. */
  return (context: unknown[] | undefined, usual: Usual, rows: Row[]) => {
    for (const [name] of rows) covered.add(name);
    const { to, token = false, tellsOfPhone = true, type = 'application/json' } = usual;
    test.each(rows)('%s %j', async (name, args, call, body, headers = {}) => {
      const endpoint = family[name] as (...args: unknown[]) => (...args: unknown[]) => unknown;
      await (context ? endpoint(...context)(...args) : endpoint(...args));
      expect(await sent()).toEqual({
        call: call.replace(' ', ` ${to}`),
        body,
        headers,
        token: token ? 'Bearer token' : undefined,
        type: type || undefined,
        tellsOfPhone,
      });
    });
  };
}
