/*
 * Two consumers use one phone in turn. The first one's request for orders is still held at the
 * service when the session ends, and the second then signs in with tokens that hardly last. The
 * list of requests shows that tokens are renewed without a needless call, the app's reports that
 * the old request brought the next consumer nothing, and the stored texts that no secret was
 * written down. At the end the second consumer's access is revoked.
 */
import { expect, test } from 'vitest';
import { SEEDED_PASSWORD } from '../server/seeds';
import { enterLogin } from './forms';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

test('one consumer leaves nothing to the next, who stays signed in while tokens run out', async () => {
  const { phone, service } = await openPhone();
  const calls = async () =>
    (await service.requests()).map(({ path, status }) => `${path} ${status}`);
  await signIn(phone.page, 'au@example.com');
  // The orders stay unanswered, listed with the status null, so the request is still open when the
  // session ends.
  await service.hold('GET consumers/orders');
  await phone.press('Orders');
  await expect.poll(calls).toContain('/v1/consumers/orders null');
  await phone.panel.forward(60); // an idle hour ends the session

  await service.setTokenLifetime(29); // so short that every call needs a new token first
  await phone.press('Log In');
  await enterLogin(phone, 'new.au@example.com');
  await phone.app.getByRole('tab', { name: 'Orders' }).waitFor();
  // The login's own requests have to be over before they are counted, or the slice below would
  // begin in the wrong place.
  await untilQuiet(calls);

  const { length } = await calls();
  await service.hold('GET consumers/orders');
  await phone.press('Orders');
  // Two more calls come at first, for a token and for the orders, which are held. The other three
  // are seen after the release.
  await expect.poll(calls).toHaveLength(length + 2);
  await service.release();
  await phone.sees('First time?');
  expect((await calls()).slice(length)).toEqual([
    '/v1/login/device 200',
    '/v1/consumers/orders 200',
    '/v1/login/device 200', // one for both
    '/v1/consumers/payment-schedules/owing 200',
    '/v1/consumers/amount-due-summary 200',
  ]);
  // One failure and one success, in this order: the first consumer's request ended as failed, and
  // its answer was not taken for the second's.
  const answers = await phone.panel.world(({ reports }) =>
    reports.actions.get().filter((type) => /^LIST_ORDERS_(SUCCESS|FAILURE)/.test(type)),
  );
  expect(answers).toEqual(['LIST_ORDERS_FAILURE', 'LIST_ORDERS_SUCCESS']);

  const told = await phone.panel.told();
  const credential = (await phone.panel.world(
    ({ keychain }) => keychain.entries.get()['credential-token']?.password,
  )) as string;
  // The address must be found, which shows that the text really holds what the app told. The
  // length likewise proves that there is a credential to look for. Otherwise the absence of the
  // secrets would say nothing.
  expect(told).toContain('new.au@example.com');
  expect(credential).toHaveLength(43);
  for (const secret of [SEEDED_PASSWORD, credential]) expect(told).not.toContain(secret);

  // The next call needs a new token, is answered with 401, and the consumer is back at the launch
  // screen.
  await service.revoke('new.au@example.com');
  await phone.press('Orders');
  await phone.sees('Create New Account');
  await expect.poll(() => calls()).toContain('/v1/login/device 401');
});

/** Until a second has passed in which the service was asked nothing and answered nothing. */
async function untilQuiet(calls: () => Promise<string[]>) {
  // The list as it was at the last look. It starts empty, so once there have been requests the
  // first look can't count as quiet.
  let before = '';
  const isQuiet = async () => {
    // Path and status are both in the text, so a late answer counts as a change too: "null"
    // turning into "200" starts the wait again.
    const [earlier, now] = [before, (await calls()).join()];
    before = now;
    return now === earlier;
  };
  await expect.poll(isQuiet, { interval: 1000 }).toBe(true);
}
