/*
 * Logs in for the first time with a wrong and then a right password, starts the app again, and
 * lets the service fail. A restart must lead straight to the tabs, and a failed renewal must cost
 * the consumer nothing but the current page.
 */
import { expect, test } from 'vitest';
import { SEEDED_PASSWORD } from '../server/seeds';
import { openPhone } from './openPhone';

test('a consumer logs in for the first time, declines the offers, and comes back without a login', async () => {
  const { phone, service } = await openPhone({ device: 'android' });
  await phone.press('Log in instead');
  await phone.type('Email', 'au@example.com');
  await phone.type('Password', 'wrong');
  await phone.press('login');
  await phone.sees(/didn’t match our records/);
  await phone.type('Password', SEEDED_PASSWORD);
  await phone.press('login');

  await phone.press(/No thanks/);
  await phone.press('No thanks');
  await phone.app.getByRole('tab', { name: 'Orders' }).waitFor();
  const calls = (await service.requests()).map(({ method, path }) => `${method} ${path}`);
  expect(calls).toContain('GET /v1/consumers');

  await phone.panel.restart();
  await phone.app.getByRole('tab', { name: 'Orders' }).waitFor();

  // While the service can't renew the token nothing works, but nobody is signed out.
  await service.replyNext('POST login/device', { status: 503, times: 1000 });
  await phone.panel.forward(20);
  await phone.press('Orders');
  await phone.sees("Sorry, we couldn't process your request");
  // Ends the refusals still queued; pressing "Try again" before this would meet them again.
  await service.reset();
  await phone.press('Try again');
  await phone.sees(/^Total/);
});
