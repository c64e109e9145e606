/*
 * Runs the region lookup as a saga in a started store, against a service of the tests' own.
 * Replies are arranged before the lookup begins, so each case decides what the first or second
 * request gets. The helper returns the answer, the stored region and the number of requests
 * together, so one comparison covers all of them.
 */
import { expect, test } from 'vitest';
import { startOwnService } from '../../tests/startOwnService';
import { startStore } from '../../tests/startStore';
import type { Region } from '../base/settings';
import { requestContext } from '../services/request/requestContext';
import { fetchConsumerRegion } from './fetchConsumerRegion';

const call = 'GET global/consumers/emails/*';
const service = await startOwnService();

async function lookUp(email: string) {
  let found: Region | undefined;
  const store = startStore([
    function* ask() {
      found = yield* fetchConsumerRegion(email);
      store.dispatch({ type: 'ANSWERED' });
    },
  ]);
  // ANSWERED is dispatched only after the lookup has returned, so `found` and the stored region
  // are both set when they are read below.
  await store.seen('ANSWERED');
  const { region, countryCode } = store.getState().consumer;
  const asked = (await service.requests()).length;
  return { found, region, countryCode, asked };
}

test.each([
  ['the first region knows it', 'nz@example.com', undefined, 'OCEANIA', 'NZ', 1],
  ['the second one does', 'ca@example.com', 404, 'NORTH_AMERICA', 'CA', 2],
])('%s', async (_, email, firstAnswer, region, countryCode, asked) => {
  // Only one request is refused. A 404 from the default region sends the lookup to the other one,
  // which makes 2 requests; without it the first answer stands after 1.
  if (firstAnswer) await service.failNext(call, firstAnswer);
  expect(await lookUp(email)).toEqual({ found: region, region, countryCode, asked });
  expect(requestContext.getRegion()).toBe(region);
});

test.each([
  ['no region knows it', 404, 2],
  ['the service fails', 500, 1],
])('the build’s own when %s', async (_, status, asked) => {
  // Two replies are prepared because a 404 leads to a second request. A 500 ends the lookup at
  // once, so the second reply stays unused and the count is 1.
  await service.replyNext(call, { status, body: {}, times: 2 });
  const own = { found: 'OCEANIA', region: 'OCEANIA', countryCode: 'AU' };
  expect(await lookUp('us@example.com')).toEqual({ ...own, asked });
});

test('an address arrives whole, whatever is in it', async () => {
  await lookUp('a+b/c@example.com');
  const [request] = await service.requests();
  // A bare slash would split the address into two path segments, so `+`, `/` and `@` must all
  // arrive percent-encoded.
  expect(request?.path).toBe('/v1/global/consumers/emails/a%2Bb%2Fc%40example.com');
});
