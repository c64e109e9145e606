/*
 * Gives a request to one step at a time and looks at what the step passes on. `sentBy` plays the
 * rest of the chain with a recording `next`, so nothing reaches a network. Token and country come
 * from the shared requestContext, which is not reset between tests: the token test must check the
 * empty case before it sets a token.
 */
import { expect, test, vi } from 'vitest';
import { requestContext } from './requestContext';
import * as steps from './requestMiddlewares';

async function sentBy(step: steps.RequestStep, request: steps.OutgoingRequest) {
  const next = vi.fn(async (_: steps.OutgoingRequest) => new Response());
  // A step has to return a Response, hence the empty one above; the first argument `next` received
  // is the request as the step left it.
  await step(request, next);
  return next.mock.calls[0]?.[0];
}
const request = (url: string, headers = {}) => ({ url, options: { method: 'GET', headers } });

test('a path becomes an address', async () => {
  const sent = await sentBy(
    steps.url((path) => `https://proxy.example/${path}`),
    request('lists'),
  );
  expect(sent?.url).toBe('https://proxy.example/lists');
});

test("the phone's headers lie under the request's own", async () => {
  const sent = await sentBy(steps.tolvenarHeaders(), request('lists', { 'TL-VERSION': 'mine' }));
  expect(sent?.options.headers).toMatchObject({ 'TL-VERSION': 'mine', 'TL-PLATFORM': 'ios' });
});

test('the token is the latest one, and the header is there without any', async () => {
  const authorization = async () =>
    (await sentBy(steps.bearerAuthHeader(), request('lists')))?.options.headers?.Authorization;
  expect(await authorization()).toBe('Bearer ');
  requestContext.setAuthToken({ accessToken: 'abc' });
  expect(await authorization()).toBe('Bearer abc');
});

test('only calls about single-use cards name the country', async () => {
  requestContext.setCountryCode('NZ');
  const headers = async (url: string) =>
    (await sentBy(steps.ghostCardHeaders(), request(url)))?.options.headers;
  expect(await headers('https://proxy.example/nz/single_use_cards')).toEqual({
    'TL-COUNTRYCODE': 'NZ',
  });
  // The country is still set here, so only the address can keep the header away.
  expect(await headers('https://proxy.example/nz/favorite')).toEqual({});
});
