import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { setSettings } from '../../base/settings';
import { phonePart } from '../../platform/phonePart';
import { requestContext } from '../request/requestContext';
import { KnownError, UnknownScenario } from './callErrors';
import type { TypedCall } from './createClient';
import { mobileApiProxyClient } from './mobileApiProxyClient';
import { registrationsClient } from './registrationsClient';

/** The service, as far as these tests need one. */
const fetch = vi.spyOn(globalThis, 'fetch');
const answer = (status: number, body?: unknown) =>
  fetch.mockImplementation(async () => new Response(body as string, { status }));

beforeEach(() => {
  const byRegion = (path: string) => ({
    OCEANIA: `http://oceania/${path}`,
    NORTH_AMERICA: `http://america/${path}`,
    EUROPE: `http://europe/${path}`,
  });
  setSettings({
    ...phonePart('host').appSettings(),
    serverHostsByRegion: byRegion('v1/'),
    mobileApiProxyHostByRegion: byRegion(''),
  });
  requestContext.setRegion('EUROPE');
  requestContext.setCountryCode('GB');
  requestContext.setAuthToken({ accessToken: 'token' });
  fetch.mockReset();
  answer(500);
});
afterAll(() => fetch.mockRestore());

const { getFavoriteProductLists, patchProductWishlist, deleteProductWishlist, ...others } =
  mobileApiProxyClient;
const tokens = { token: 'a', ppaConfirmToken: 'b', singleUseCardToken: 'c' };

test.each([
  [
    () => getFavoriteProductLists({ locale: 'en GB' }),
    'GET http://america/gb/favorite/v1/collection?locale=en%20GB',
    '',
    { authorization: 'Bearer token' },
  ],
  [
    () => patchProductWishlist({ listId: 'a/b?', name: 'Winter', locale: 'en' }),
    'PATCH http://america/gb/favorite/v1/collection/a%2Fb%3F',
    '{"name":"Winter","locale":"en"}',
    { 'content-type': 'application/json' },
  ],
  [
    () => others.getLoyaltyTierInfo(),
    'GET http://europe/gb/loyalty/v2/tier-info',
    '',
    { authorization: 'Bearer token' },
  ],
  [
    () => others.cancelSingleUseCard(tokens),
    'POST http://europe/gb/single_use_cards/cancel',
    JSON.stringify(tokens),
    { 'tl-countrycode': 'GB' },
  ],
  [
    () => registrationsClient.registrations({} as never),
    'POST http://europe/v1/registrations',
    '{}',
    { authorization: null },
  ],
])('%s', async (call, address, body, headers) => {
  await expect(call()).rejects.toThrow(UnknownScenario);
  const request = new Request(...(fetch.mock.calls[0] as [string, RequestInit]));
  expect(`${request.method} ${request.url}`).toBe(address);
  expect(await request.text()).toBe(body);
  for (const [name, value] of Object.entries({ 'tl-platform': 'ios', ...headers })) {
    expect(request.headers.get(name)).toBe(value);
  }
});

test('an id that would leave its place in the path is not sent', async () => {
  await expect(deleteProductWishlist({ listId: '..', locale: 'en' })).rejects.toThrow();
  expect(fetch).not.toHaveBeenCalled();
});

const refused = { errorCode: 'Not Found', errorId: '1', message: '', httpStatusCode: 404 };

test('a reply is what the call says of its status and body', async () => {
  const confirm = () => others.confirmSingleUseCard(tokens);
  const virtualCard = { cardType: 'VISA', cardNumber: '4', cvc: '1', expiry: '2030-01' };
  const reply = { paymentDetails: { virtualCard }, cardValidUntil: 'soon' };
  answer(201, JSON.stringify(reply));
  expect(await confirm()).toEqual({ data: reply });

  answer(404, JSON.stringify(refused));
  const error = await confirm().catch((reason) => reason);
  expect(error).toBeInstanceOf(KnownError);
  expect(error).toMatchObject({ data: refused, status: 404, scenario: { name: 'Error Response' } });

  answer(201, JSON.stringify({ ...reply, cardValidUntil: 5 }));
  const unknown = await confirm().catch((reason) => reason);
  expect(unknown).toBeInstanceOf(UnknownScenario);
  expect(JSON.stringify(unknown)).toContain('cardValidUntil');
  expect(JSON.stringify(unknown)).not.toContain('VISA');

  answer(204);
  await expect(others.cancelSingleUseCard(tokens)).resolves.toBeTruthy();
  fetch.mockRejectedValue(new TypeError('fetch failed'));
  await expect(confirm()).rejects.toThrow('Network request failed');
});

test('every call understands the samples of its replies', async () => {
  const calls = Object.values({ ...mobileApiProxyClient, ...registrationsClient });
  for (const call of calls as TypedCall<object, unknown>[]) {
    for (const { primary, response } of call.call.scenarios) {
      answer(response.status, response.status === 204 ? null : JSON.stringify(response.body));
      const outcome = await call({ listId: '1' }).catch((error) => error);
      expect(outcome).toHaveProperty('data');
      expect(outcome instanceof KnownError).toBe(!primary);
    }
  }
});
