/*
 * Tests what a signed-in consumer can change or read about the account: delivery addresses,
 * marketing choices, browser sessions, card brands and a device's public key. Each test makes its
 * own `testClient` and signs in before its calls, and the expected ids come from the data that
 * account starts with. `call` gives the whole reply, while `outcome` gives the status of a success
 * or the error code of a refusal.
 */
import { expect, test } from 'vitest';
import { testClient } from '../testClient';

test('delivery addresses: exactly one is preferred, and each account has its own', async () => {
  const { call, outcome, signIn } = testClient();
  await signIn('us@example.com');
  const path = 'consumers/shipping-addresses';
  // Gives a list of ids and not just the first, so that no preferred address, or two of them,
  // would fail the comparison.
  const preferred = async () => {
    const { body } = await call(`GET ${path}`);
    return body
      .filter((each: { preferred: boolean }) => each.preferred)
      .map(({ id }: { id: number }) => id);
  };
  const address = {
    name: 'Sam Oakley',
    phoneNumber: '5035550199',
    preferred: false,
    address1: '5 Heron Court',
    address2: '',
    suburb: 'Salem',
    state: 'OR',
    postcode: '97301',
    countryCode: '',
  };
  expect(await preferred()).toEqual([1]);
  const made = (await call(`POST ${path}`, address)).body;
  // The address was sent with an empty `countryCode` and comes back with the account's own
  // country; the empty `address2` is left out of the reply.
  expect(made).toMatchObject({ id: 4, countryCode: 'US', preferred: false });
  expect(made).not.toHaveProperty('address2');
  expect(await outcome(`POST ${path}`, { ...address, phoneNumber: '+1 503' })).toBe(
    'invalid_object',
  );
  expect(await outcome(`PUT ${path}/4/preferred`)).toBe(200);
  expect(await preferred()).toEqual([4]);
  expect(await outcome(`DELETE ${path}/4`)).toBe(200);
  // Deleting the preferred address hands the mark to another one, here 3 and not 1, which had it
  // at first.
  expect(await preferred()).toEqual([3]);
  expect(await outcome(`DELETE ${path}/4`)).toBe('not_found');

  // Signing in again on the same client switches the account, and the addresses of the first do
  // not show.
  await signIn('new.us@example.com');
  expect((await call(`GET ${path}`)).body).toEqual([]);
});

test('marketing: the older switch and the two newer ones tell the same', async () => {
  const { call, signIn } = testClient();
  await signIn('au@example.com');
  const path = 'consumers/subscriptions/marketing';
  // The older switch turns both newer ones on. With email then off and push still on, the older
  // `status` still reads as subscribed.
  await call(`PUT ${path}`);
  await call(`POST ${path}`, { email: 'unsubscribe', pushNotification: 'subscribe' });
  expect((await call(`GET ${path}`)).body).toEqual({
    status: 'SUBSCRIBED',
    email: 'UNSUBSCRIBED',
    pushNotification: 'SUBSCRIBED',
  });
  await call(`DELETE ${path}`);
  expect((await call(`GET ${path}`)).body).toMatchObject({ status: 'UNSUBSCRIBED' });
});

test('ends one browser session', async () => {
  const { call, outcome, signIn } = testClient();
  await signIn('au@example.com');
  expect((await call('GET consumers/sessions')).body).toHaveLength(3);
  expect(await outcome('DELETE consumers/sessions/PORTAL/302')).toBe(200);
  const left = (await call('GET consumers/sessions')).body;
  // The order counts too: the two sessions left keep their places.
  expect(left.map(({ id }: { id: string }) => id)).toEqual(['301', '303']);
});

test('card brands: the first pattern that fits names the brand', async () => {
  const { call, signIn } = testClient();
  await signIn('nz@example.com');
  const brands: { name: string; regex: string; supported: boolean }[] = (
    await call('GET consumers/card-configuration')
  ).body;
  // `find` stops at the first match, so the order in which the service lists the brands is part of
  // what is tested.
  const brandOf = (number: string) => brands.find(({ regex }) => new RegExp(regex).test(number));
  expect(brandOf('4000000000000002')).toMatchObject({ name: 'VISA', supported: true });
  expect(brandOf('2221000000000009')).toMatchObject({ name: 'MASTERCARD', supported: true });
  expect(brandOf('370000000000002')).toMatchObject({ name: 'AMEX', supported: false });
  expect(brandOf('6011000000000004')).toMatchObject({ name: 'DISCOVER' });
});

test('takes the public key of a device, and nothing else', async () => {
  const { outcome, signIn } = testClient();
  await signIn('au@example.com');
  // The key travels as base64 of its JSON text. The PEM header below is encoded just as well, so
  // it is refused for what it contains.
  const post = (text: string) =>
    outcome('POST consumers/pos-card/public-key', {
      base64EncodedPublicKey: Buffer.from(text).toString('base64'),
    });
  expect(await post('{"kty":"RSA","n":"x","e":"AQAB"}')).toBe(200);
  expect(await post('-----BEGIN PUBLIC KEY-----')).toBe('invalid_object');
});
