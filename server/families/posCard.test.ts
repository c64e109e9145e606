import { X509Certificate } from 'node:crypto';
import { expect, test } from 'vitest';
import { testClient } from '../testClient';

const CARD = 'consumers/pos-card';

async function signedIn(email: string) {
  const client = testClient();
  await client.signIn(email);
  return client;
}

test('a card is made once, and only for who agrees', async () => {
  const { call, outcome } = await signedIn('new.au@example.com');
  expect(await outcome(`POST ${CARD}`, { cardPolicyAgree: false })).toBe('invalid_object');
  expect(await outcome(`GET ${CARD}`)).toBe('not_found');
  expect(await outcome(`POST ${CARD}/pin`)).toBe('not_found');
  const create = async () => (await call(`POST ${CARD}`, { cardPolicyAgree: true })).body;
  expect(await create()).toEqual(await create());
});

test('the key for PINs is a certificate, and a PIN needs its consumer’s id', async () => {
  const { call, outcome } = await signedIn('au@example.com');
  const { publicKey } = (await call(`GET ${CARD}/pin/encryption-key`)).body;
  const certificate = new X509Certificate(Buffer.from(publicKey, 'base64'));
  expect(certificate.publicKey.asymmetricKeyDetails?.modulusLength).toBe(2048);
  expect(await outcome(`POST ${CARD}/set-pin`, { payload: 'sealed' })).toBe('forbidden');
});

test('a right code counts once, and lets codes be sent anew', async () => {
  const { outcome, lastCode } = await signedIn('au@example.com');
  for (let sent = 0; sent < 5; sent++) await outcome(`POST ${CARD}/code`);
  expect(await outcome(`POST ${CARD}/code`)).toBe('too_many_requests');
  const code = await lastCode();
  expect(await outcome(`POST ${CARD}/verify`, { code })).toBe(200);
  expect(await outcome(`POST ${CARD}/verify`, { code })).toBe('invalid_sms_code');
  expect(await outcome(`POST ${CARD}/code`)).toBe(200);
});

test('the issuer’s page sets one PIN for its token, and no secret is listed', async () => {
  const { service, call, outcome } = await signedIn('regular@example.com');
  const tokens = {
    one_time_token: (await call(`POST ${CARD}/pin`)).body.pinToken,
    user_token: '100016',
    card_token: (await call(`GET ${CARD}`)).body.token,
  };
  const visit = async (change = {}) => {
    const query = new URLSearchParams({ ...tokens, success_url: 'https://a.example/', ...change });
    return (await service.request(`/card-issuer/set_pin?${query}`)).status;
  };
  expect(await visit({ user_token: '100001' })).toBe(403);
  expect(await visit({ success_url: 'javascript:alert(1)' })).toBe(403);
  expect(await visit()).toBe(200);

  expect(await outcome('POST /card-issuer/set_pin', { ...tokens, pin: '4826' })).toBe(200);
  expect((await call(`GET ${CARD}`)).body.pinSet).toBe(true);
  expect(await visit()).toBe(403);
  const listed = JSON.stringify((await call('GET /control/requests')).body);
  expect(listed).not.toMatch(new RegExp(`"4826"|${tokens.one_time_token}`));
});
