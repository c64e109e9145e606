/*
 * Checks what holds for the service as a whole rather than for one feature: access tokens, the
 * list of received requests, cross-origin headers, prepared replies, the reset and the life of a
 * running service. Most tests talk through `testClient`, where `call` gives the reply and
 * `outcome` boils it down to a status or an error code. One test starts two real services and
 * reaches them with `fetch`. The last one looks at the seeds alone.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { SEEDED_PASSWORD, seededAccounts } from './seeds';
import { startService } from './startService';
import { testClient } from './testClient';

// Runs after a failed test too; otherwise the stopped clock would leak into the tests that follow.
afterEach(() => {
  vi.useRealTimers();
});

test('refuses every call whose access token counts no more, in the words of the API asked', async () => {
  // Only `Date` is faked. Real timers keep running, so awaited calls still finish.
  vi.useFakeTimers({ toFake: ['Date'] });
  const { call, outcome, signIn, useToken } = testClient();
  await call('POST /control/settings', { tokenLifetime: 20 });
  await signIn('au@example.com');
  expect(await outcome('GET consumers')).toBe(200);

  // Exactly the lifetime of 20 seconds: the token must be refused at that moment, not just after
  // it.
  vi.setSystemTime(Date.now() + 20_000);
  expect(await call('GET consumers')).toMatchObject({
    status: 401,
    body: { errorCode: 'unauthorized', errorId: expect.any(String), message: expect.any(String) },
  });
  // A path that begins with a country has its own form of a 401, with `error` and `timestamp` in
  // place of `errorCode` and `errorId`.
  expect(await call('GET /au/favorite/v1/favorite')).toMatchObject({
    status: 401,
    body: { error: 'Unauthorized', timestamp: expect.any(String), message: expect.any(String) },
  });

  // A fresh token, so that the refusal below comes from the logout and not from the expiry above.
  await signIn('au@example.com');
  await call('POST logout');
  expect(await outcome('GET consumers')).toBe('unauthorized');
  useToken();
  expect(await outcome('GET consumers')).toBe('unauthorized');
});

test('lists requests with who sent them, without their secrets, and marks calls that nobody answers', async () => {
  const { call, signIn } = testClient();
  await signIn('au@example.com');
  // No family answers this path, which gives the 404 and `isMissing`. The nested list shows that
  // hiding reaches into arrays, while `countryCode` and a null token must stay readable.
  await call('POST consumers/cards/new?from=tab', {
    cardNumber: '4000000000000042',
    nested: [{ code: '123456', countryCode: 'AU', notificationToken: null }],
  });

  const { body } = await call('GET /control/requests');
  // Searching the whole list as text finds a secret in whatever field it turns up, the login's
  // password included.
  expect(JSON.stringify(body)).not.toMatch(
    new RegExp(`${SEEDED_PASSWORD}|4000000000000042|123456|Bearer`),
  );
  // An array must match in length too, so this also proves that the call to the control is not
  // listed.
  expect(body).toMatchObject([
    { path: '/v2/login/basic', status: 200, isMissing: false },
    {
      method: 'POST',
      path: '/v1/consumers/cards/new?from=tab',
      email: 'au@example.com',
      headers: { authorization: '•••' },
      body: {
        cardNumber: '•••',
        nested: [{ code: '•••', countryCode: 'AU', notificationToken: null }],
      },
      status: 404,
      isMissing: true,
    },
  ]);
});

test('lets a browser send every method and header, and keeps its questions out of the list', async () => {
  const { service, call } = testClient();
  // The question a browser sends by itself before the real call. It carries no token and must be
  // answered all the same.
  const reply = await service.request('/v1/consumers/sessions/PORTAL/1', {
    method: 'OPTIONS',
    headers: {
      origin: 'http://127.0.0.1:8081',
      'access-control-request-method': 'DELETE',
      'access-control-request-headers': 'authorization,tl-build',
    },
  });
  expect(reply.headers.get('access-control-allow-headers')).toBe('authorization,tl-build');
  expect(reply.headers.get('access-control-allow-methods')).toContain('DELETE');
  // The refusal needs the header as well, or the browser would hide the error from the page.
  const refused = await service.request('/v1/consumers', {
    headers: { origin: 'http://shop.example.localhost:4567' },
  });
  expect(refused.headers.get('access-control-allow-origin')).toBe('*');
  // Only the GET is listed; the OPTIONS request before it is not.
  expect((await call('GET /control/requests')).body).toHaveLength(1);
});

test('gives a prepared reply as often as asked, to the call meant only', async () => {
  const { call, outcome, signIn } = testClient();
  await signIn('au@example.com');
  const body = { errorCode: 'too_many_requests' };
  const prepared = { method: 'GET', status: 429, body };
  await call('POST /control/reply', { ...prepared, path: 'consumers/limit', times: 2 });
  // The asterisk stands for one segment of the path, here `subscriptions`. The PUT below goes to
  // the same path and must get the usual answer, since the method differs.
  await call('POST /control/reply', { ...prepared, path: 'consumers/*/marketing' });

  expect(await outcome('GET consumers')).toBe(200);
  expect(await outcome('GET consumers/limit')).toBe('too_many_requests');
  expect(await outcome('GET consumers/limit')).toBe('too_many_requests');
  expect(await outcome('GET consumers/limit')).toBe(200);
  expect(await outcome('PUT consumers/subscriptions/marketing')).toBe(200);
  expect(await outcome('GET consumers/subscriptions/marketing')).toBe('too_many_requests');
});

// A 204 may not carry a body, so the first case shows that an empty one given with it does no
// harm. Without a body the outcome is the bare status.
test.each([
  [{ status: 204, body: {} }, 204],
  [{ status: 500 }, 500],
  [{ status: 502, body: { errorCode: 'bad_gateway' } }, 'bad_gateway'],
])('the next reply can be %j, also where an id must be encoded', async (reply, expected) => {
  const { call, outcome } = testClient();
  // Prepared in plain letters but asked for percent-encoded, with ë as %C3%AB, so the two must be
  // compared in the same form.
  const path = 'global/consumers/emails/zoë@example.com';
  await call('POST /control/reply', { method: 'GET', path, ...reply });
  expect(await outcome(`GET ${encodeURI(path)}`)).toBe(expected);
});

// Both a changed list and a prepared reply must be undone. That the last two calls succeed without
// a new login shows that the token still counts.
test('goes back to the start without signing anybody out', async () => {
  const { call, signIn } = testClient();
  await signIn('au@example.com');
  await call('DELETE consumers/shipping-addresses/1');
  await call('POST /control/reply', { method: 'GET', path: 'consumers/limit', status: 500 });
  await call('POST /control/reset', {});
  expect((await call('GET consumers/shipping-addresses')).body).toHaveLength(3);
  expect((await call('GET consumers/limit')).status).toBe(200);
});

test('runs beside others, holds replies back and cuts connections', async () => {
  const [one, other] = await Promise.all([startService(), startService()]);
  const logIn = (url: string, password: string) =>
    fetch(`${url}v2/login/basic`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ email: 'us@example.com', password, deviceId: 'phone-1' }),
    });
  try {
    await one.hold('POST login/basic');
    // Not awaited: the reply comes only after `release`, so waiting here would never end.
    const held = logIn(one.url, SEEDED_PASSWORD);
    // The request is still on its way when `logIn` returns, hence the polling. Its status stays
    // null until it is answered.
    await expect.poll(one.requests).toHaveLength(1);
    expect(await one.requests()).toMatchObject([{ status: null }]);
    expect(await other.requests()).toEqual([]);
    await one.release();
    expect((await held).status).toBe(200);

    // Cuts one connection only: the next login gets its ordinary 401, and the dropped one keeps a
    // null status in the list.
    await one.drop('POST login/basic');
    await expect(logIn(one.url, 'wrong')).rejects.toThrow('fetch failed');
    expect((await logIn(one.url, 'wrong')).status).toBe(401);
    expect((await one.requests()).map(({ status }) => status)).toEqual([200, null, 401]);

    const { port } = new URL(one.url);
    // The first service still holds this port.
    await expect(startService({ port: Number(port) })).rejects.toThrow(`Port ${port} is in use`);
  } finally {
    // In `finally`, so that a failed check leaves no service listening.
    one.stop();
    other.stop();
  }
  await expect(fetch(one.url)).rejects.toThrow();
});

test('every seeded mobile number is one, and belongs to one account', () => {
  // An account without a mobile gives an empty list, which `flatMap` drops.
  const numbers = seededAccounts().flatMap(({ mobile }) => mobile ?? []);
  expect(numbers.filter((number) => !/^\d{10,11}$/.test(number))).toEqual([]);
  expect(new Set(numbers).size).toBe(numbers.length);
});
