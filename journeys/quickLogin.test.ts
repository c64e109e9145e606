/*
 * Takes one phone through a password login with an SMS code, the set-up of fingerprint and PIN,
 * and the quick logins that follow. The steps build on each other: the PIN chosen at the start is
 * the one typed near the end, and revoking comes last because it takes the quick login away. The
 * waits between presses keep the test in step with the app's screens.
 */
import { test } from 'vitest';
import type { Touch } from '../phone/parts/biometrics';
import { choosePin, enterLogin, enterPin } from './forms';
import { openPhone } from './openPhone';

const email = 'two-factor@example.com';

test('a consumer logs in with a code once, and from then on by fingerprint or PIN', async () => {
  const { phone, service } = await openPhone({ device: 'android' });
  const tabs = () => phone.app.getByRole('tab', { name: 'Orders' }).waitFor();
  const touch = (kind: Touch) =>
    phone.panel.world((world, sent) => world.biometrics.touched.send(sent), kind);

  await phone.press('Log in instead');
  await enterLogin(phone, email);
  await phone.press(/^SMS/);
  await phone.sees('Enter verification code');
  await phone.keys('000000');
  await phone.sees('Sorry! That code is incorrect. Please try again.');
  await phone.keys(await service.lastCode());

  await phone.press('allow-touch-id');
  await phone.press('allow-pin-code');
  await choosePin(phone, '2580');
  await tabs();

  // Logged out without a network: nobody is signed in at the next start.
  await phone.panel.offline();
  await phone.press('Profile');
  await phone.press('Log out');
  await phone.sees('Enter your pincode to login');
  await phone.panel.online();
  await phone.panel.restart();
  await phone.sees('Touch fingerprint sensor now');
  await touch('unknown');
  await phone.sees('Fingerprint was not recognized as valid');
  await touch('known');
  await phone.sees('Success!');
  await tabs();

  // The jump of 61 brings the lock back without a restart, and this time the PIN screen comes up.
  await phone.panel.forward(61);
  await phone.sees('Enter your pincode to login');
  await enterPin(phone, '1111');
  await phone.sees('Incorrect PIN');
  // Two refusals are queued, yet only the first entry of the right PIN fails and the second gets
  // in. So one entry must use up both replies.
  await service.replyNext('POST login/device', { status: 503, times: 2 });
  await enterPin(phone, '2580');
  await phone.sees(/^Pin login is currently unavailable/);
  await enterPin(phone, '2580');
  await tabs();

  // The service no longer knows the phone: only the password helps.
  await service.revoke(email);
  await phone.panel.restart();
  await phone.sees('Shop now. Pay later.');
  await phone.seesNo(/Or log in with/);
});
