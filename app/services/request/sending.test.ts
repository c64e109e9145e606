/*
 * Sends real requests to an HTTP server in the same process and checks both ends: what arrived
 * there, and what the caller gets through sendRequest, parseResponse and withTimeout. A test may
 * replace `answer` before it sends; the server notes the request in `arrived` and then lets
 * `answer` write the reply. Both are shared and put back after each test, as are the phone's
 * network and its list of requests. What a test writes into requestContext stays.
 */
import { createServer, type IncomingHttpHeaders, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { connections } from '../../../phone/parts/network';
import { phonePart } from '../../platform/phonePart';
import { bareGetConfig, buildConfig, jsonGetConfig } from './buildConfig';
import { parseResponse } from './parseResponse';
import { requestContext } from './requestContext';
import { sendRequest } from './sendRequest';
import { withTimeout } from './withTimeout';

interface Arrived {
  method?: string;
  headers: IncomingHttpHeaders;
  body: string;
}
let arrived: Arrived[] = [];
let answer: (reply: ServerResponse) => void = (reply) => reply.end();
let address = '';

/**
 * The body is read to its end before `answer` runs, so a test that has its reply finds the whole
 * request in `arrived`.
 */
const server = createServer(async (request, reply) => {
  arrived.push({ method: request.method, headers: request.headers, body: await text(request) });
  answer(reply);
});

beforeAll(async () => {
  // Port 0 lets the system pick a free port. It is known only once the server listens, so the
  // address is put together afterwards.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
});
afterAll(() => server.close());
// Without this the offline state and the replies that cut the connection would carry over into
// later tests.
afterEach(() => {
  arrived = [];
  answer = (reply) => reply.end();
  phonePart('network').state.set(connections.wifi);
  phonePart('reports').requests.set([]);
});

/**
 * Makes a plain value of either ending, so that one table can expect both. It also handles a
 * rejection from the start, which the timeout test needs: its promise fails long before it is
 * awaited.
 */
const outcome = (pending: Promise<unknown>) =>
  pending.then(
    (value) => ({ value }),
    (failure) => ({ failure }),
  );

// Text that is no JSON counts as an empty record. A `null` stays null in a successful reply, but
// in a failed one it is spread into a new record, which gives {}.
test.each([
  [200, '{"id":1}', { value: { id: 1 } }],
  [200, 'null', { value: null }],
  [200, '<html>', { value: {} }],
  [204, '', { value: {} }],
  [400, '{"errorCode":"x"}', { failure: { error: 400, json: { errorCode: 'x' } } }],
  [404, '<html>', { failure: { error: 404, json: {} } }],
  [500, 'null', { failure: { error: 500, json: {} } }],
])('a reply %i with the body %s', async (status, body, expected) => {
  answer = (reply) => reply.writeHead(status).end(body);
  expect(await outcome(sendRequest(address, bareGetConfig).then(parseResponse))).toEqual(expected);
});

test('a request describes app, phone and connection in words that headers can carry', async () => {
  // The é and the curved apostrophe lie outside the printable ASCII range and are dropped, not
  // replaced: "Café" arrives as "Caf". The carrier and the battery level are left out on purpose
  // and must arrive as empty headers, while `false` must arrive as a word.
  requestContext.setConnection({ isConnected: true, ssid: 'Café', strength: 88 });
  requestContext.setDeviceInfo({ deviceName: 'Kim’s phone', isBatteryCharging: false });
  await sendRequest(
    address,
    buildConfig({ method: 'POST', accessToken: 'abc', body: { a: undefined, b: null } }),
  );
  expect(arrived).toMatchObject([
    {
      method: 'POST',
      body: '{"b":null}',
      headers: {
        authorization: 'Bearer abc',
        'content-type': 'application/json',
        'tl-platform': 'ios',
        'tl-device-id': '5f0c1a7e93b24d685f0c1a7e93b24d68',
        'tl-connection-ssid': 'Caf',
        'tl-connection-strength': '88',
        'tl-connection-carrier': '',
        'tl-device-name': 'Kims phone',
        'tl-device-battery': '',
        'tl-device-battery-is-charging': 'false',
        'tl-timestamp': expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/),
        'user-agent': 'TolvenarMobile/1240 ios/Apple/iPhone14,7',
      },
    },
  ]);
});

test('headers of the caller win, and without a token there is no Authorization', () => {
  // An empty token is falsy, so buildConfig adds no Authorization at all, unlike the step
  // bearerAuthHeader, which sends "Bearer " with nothing behind it.
  const { headers } = buildConfig({
    accessToken: '',
    headers: { 'Content-Type': 'text/plain', 'X-SEON-Device-Info': '' },
  });
  expect(headers).toMatchObject({ 'Content-Type': 'text/plain', 'X-SEON-Device-Info': '' });
  expect(headers).not.toHaveProperty('Authorization');
});

test('an upload can be read by the service', async () => {
  const formData = new FormData();
  formData.set('comment', 'torn');
  await sendRequest(address, buildConfig({ method: 'POST', formData }));
  // The boundary is made up while sending, so it can only be read from the header that arrived.
  // Had buildConfig set a content type for the form, none would be found here and the next check
  // would fail.
  const boundary = /^multipart\/form-data; boundary=(.+)/.exec(
    arrived[0]?.headers['content-type'] ?? '',
  )?.[1];
  expect(arrived[0]?.body).toMatch(new RegExp(`^--${boundary}\r\n[^]*torn\r\n--${boundary}--`));
});

test('offline nothing leaves the phone', async () => {
  phonePart('network').state.set(connections.offline);
  await expect(sendRequest(address, jsonGetConfig)).rejects.toThrow('Network request failed');
  expect(arrived).toEqual([]);
  // The attempt is still listed, though the server saw nothing.
  expect(phonePart('reports').requests.get()).toMatchObject([{ address, status: 'offline' }]);
});

test.each([
  ['before the reply', (reply: ServerResponse) => reply.destroy()],
  [
    'within the reply',
    (reply: ServerResponse) => {
      // Announces 100 bytes, writes 5 and cuts the connection once they are out. The reply has
      // begun by then, so the failure comes up while parseResponse reads the text, and must look
      // the same as one from sendRequest.
      reply.writeHead(200, { 'content-length': 100 });
      reply.write('{"id"', () => reply.destroy());
    },
  ],
])('a connection cut %s', async (_, cut) => {
  answer = cut;
  const reply = sendRequest(address, jsonGetConfig).then(parseResponse);
  await expect(reply).rejects.toThrow('Network request failed');
});

test('a reply that takes longer than 16 seconds', async () => {
  vi.useFakeTimers();
  // This promise never settles, so only the timer can end the wait. The fake clock has to be in
  // place before, since withTimeout starts its timer at once.
  const late = outcome(withTimeout(new Promise(() => {})));
  // One millisecond under the limit: at 15,999 the reply wins the race, and its timer is cleared
  // before 16,000.
  const inTime = withTimeout(new Promise((resolve) => setTimeout(resolve, 15_999, 'reply')));
  await vi.advanceTimersByTimeAsync(16_000);
  vi.useRealTimers();
  expect(await inTime).toBe('reply');
  expect(await late).toEqual({
    failure: { message: 'timeout', json: { errorCode: 'timeout_error' } },
  });
});

test('the list of requests holds no card token', async () => {
  // The part between "cards/" and "/preferred" is the token and must be masked. In the second
  // address "preferred" follows "cards/" directly and must stay readable.
  await sendRequest(`${address}v1/consumers/cards/tok_1/preferred`, buildConfig());
  await sendRequest(`${address}v1/consumers/cards/preferred`, buildConfig());
  expect(
    phonePart('reports')
      .requests.get()
      .map((request) => request.address),
  ).toEqual([
    `${address}v1/consumers/cards/(card)/preferred`,
    `${address}v1/consumers/cards/preferred`,
  ]);
});
