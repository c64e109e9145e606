import { beforeEach, expect, test } from 'vitest';
import { appUnderTest, until } from '../../../tests/appUnderTest';
import { DEVICE_LOGIN_SUCCESS } from '../../login/store/actions';
import { getAuthToken } from '../../login/store/selectors';
import { phonePart } from '../../platform/phonePart';
import { mobileApiProxyClient } from './mobileApiProxyClient';

const app = appUnderTest();
const lists = () => mobileApiProxyClient.getFavoriteProductLists({ locale: 'en-AU' });
const runOut = () => phonePart('clock').ahead.set(900_000);

beforeEach(async () => {
  await app.startIn('AU');
  await app.logIn();
});

test('calls that go out together share one renewal, and only when the token has run out', async () => {
  const token = () => getAuthToken(app.store.getState())?.accessToken;
  const [first, renewals] = [token(), app.count(DEVICE_LOGIN_SUCCESS)];
  await lists();
  expect(token()).toBe(first);
  runOut();
  await Promise.all([lists(), lists()]);
  expect(token()).not.toBe(first);
  expect(app.count(DEVICE_LOGIN_SUCCESS)).toBe(renewals + 1);
});

test('without a network a call fails as it would anyway, and nobody is signed out', async () => {
  runOut();
  app.connect('offline');
  await expect(lists()).rejects.toThrow('Network request failed');
  app.connect('wifi');
  await lists();
});

test('one that waits for its token when the connection is lost fails then', async () => {
  runOut();
  await app.service.hold('POST login/device');
  const waiting = lists();
  waiting.catch(() => {});
  await until(async () => expect(await app.asked('POST login/device')).toHaveLength(1));
  app.connect('offline');
  await expect(waiting).rejects.toThrow('Network request failed');
  await app.service.release();
});

test('while the service can’t renew it a call fails unsent, and nobody is signed out', async () => {
  runOut();
  await app.service.replyNext('POST login/device', { status: 503, times: 2 });
  await expect(lists()).rejects.toMatchObject({ error: 503, isUnsent: true });
  await lists();
});

test('a call fails unsent when the token can’t be renewed', async () => {
  await app.service.revoke('au@example.com');
  runOut();
  await expect(lists()).rejects.toThrow('could not be renewed');
  expect((await app.service.requests()).filter(({ path }) => path.endsWith('/collection'))).toEqual(
    [],
  );
});
