import { render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import * as z from 'zod';
import { startStore } from '../../../tests/startStore';
import { SIGN_OUT_SUCCESS } from '../../login/store/actions';
import { apiCache, dataFetchRootSaga } from './apiCache';
import { createCall } from './createCall';
import { createClient } from './createClient';
import { createScenario } from './createScenario';
import { preloadOrvanelHook } from './preloadOrvanelHook';
import { useApiCall } from './useApiCall';

const send = vi.fn();
const { getName } = createClient(
  {
    getName: createCall({
      name: 'Get Name',
      url: 'name',
      method: 'GET',
      urlQuerySchema: z.object({ locale: z.string() }),
      scenarios: [
        createScenario({
          name: 'Success Response',
          primary: true,
          schema: z.string(),
          response: { status: 200, body: 'Kim' },
        }),
      ],
    }),
  },
  send,
);
const params = { locale: 'en' };

function Name({ of }: { of?: string }) {
  const { data, error } = useApiCall(getName, of ? [of] : [], params);
  return <Text>{error ? 'failed' : (data?.data ?? 'nobody')}</Text>;
}
const texts = () => screen.getAllByText(/./).map(({ textContent }) => textContent);

beforeEach(() => {
  apiCache.clear();
  send.mockReset().mockImplementation(async () => new Response('"Kim"'));
});

test('screens that ask for the same share one request', async () => {
  render([<Name key={1} />, <Name key={2} />, <Name key={3} of="shop" />]);
  await waitFor(() => expect(texts()).toEqual(['Kim', 'Kim', 'Kim']));
  expect(send.mock.calls.map(([{ url }]) => url)).toEqual(['name?locale=en', 'name?locale=en']);
});

test('what was preloaded shows at once, also when it can not be fetched again', async () => {
  await preloadOrvanelHook(getName, [], params)();
  send.mockRejectedValue(new Error('offline'));
  render(<Name />);
  expect(texts()).toEqual(['Kim']);
  await waitFor(() => expect(texts()).toEqual(['failed']));
  await expect(preloadOrvanelHook(getName, ['other'], params)()).rejects.toThrow('offline');
});

test('the next consumer sees nothing of the former, whenever it comes', async () => {
  const store = startStore([dataFetchRootSaga]);
  await preloadOrvanelHook(getName, [], params)();
  let reply: (name: Response) => void = () => {};
  send.mockReturnValue(
    new Promise((resolve) => {
      reply = resolve;
    }),
  );
  const late = preloadOrvanelHook(getName, ['late'], params)();
  late.catch(() => {});
  store.dispatch({ type: SIGN_OUT_SUCCESS });
  reply(new Response('"Kim"'));
  await expect(late).rejects.toThrow();
  expect(apiCache.getQueryCache().getAll()).toEqual([]);
  send.mockReturnValue(new Promise(() => {}));
  render([<Name key={1} />, <Name key={2} of="late" />]);
  expect(texts()).toEqual(['nobody', 'nobody']);
  store.stop();
});
