/*
 * Resets a forgotten password from the login screen: a code by e-mail, then questions about the
 * person, then the new password. The British journey has the service ask for phone number and date
 * of birth; the other goes by SMS, fails the questions once, and ends by logging in again. Codes
 * are read from the service, and only after the phone says that one was sent.
 */
import { test } from 'vitest';
import { SEEDED_PASSWORD } from '../server/seeds';
import { openPhone } from './openPhone';

const email = 'questions@example.com';
const newPassword = 'heron-candle-7';

test('a Briton, whose number has eleven digits, proves it with one that was copied', async () => {
  const { phone, service } = await openPhone({ country: 'GB' });
  const british = 'gb@example.com';
  await phone.press('Log in instead');
  await phone.type('Email', british);
  await phone.press('I don’t know my password');
  await phone.press('next button');
  await phone.press(`EMAIL ${british}`);
  await phone.sees('Enter the code you received via email');
  const challenges = [{ type: 'PHONE_NUMBER' }, { type: 'DATE_OF_BIRTH' }];
  const body = { status: 'TWO_FACTOR_REQUIRED', challenges };
  // In place before the code is typed, so that the check which follows finds it. This answer asks
  // for two proofs, the phone number and the date of birth.
  await service.replyNext('POST reset-password/enhanced-check', { status: 200, body });
  await phone.keys(await service.lastCode(british));

  await phone.app.getByLabel('mobile').click();
  const account = (await service.accounts()).find((each) => each.email === british);
  // The first digit gives way to the country code: 07700900123 would be typed as +44 7700900123.
  await phone.keys(`+44 ${account?.mobile?.slice(1)}`);
  await phone.app.getByLabel('dob').first().click();
  await phone.keys('07031990');
  await phone.press('Verify Identity');
  const password = phone.app.getByLabel('password', { exact: true }).last();
  await password.fill(newPassword);
  await password.press('Enter');
  await phone.press(/No thanks/);
});

test('a consumer who forgot the password proves who they are, and sets a new one', async () => {
  const { phone, service } = await openPhone({ device: 'android' });
  await phone.press('Log in instead');
  await phone.type('Email', email);
  await phone.press('I don’t know my password');
  await phone.press('next button');
  await phone.press(`EMAIL ${email}`);
  await phone.sees('Enter the code you received via email');
  await phone.keys(await service.lastCode(email));

  // The questions are too hard at first; a code by SMS leads to the same ones.
  await phone.press(/^Having trouble/);
  await phone.sees('Enter the code you received via SMS');
  // `keys` names no field, so the digits go where the focus is. Without this wait they could be
  // typed before the input is ready for them.
  await phone.app.getByLabel('code input').and(phone.app.locator(':focus')).waitFor();
  const account = (await service.accounts()).find((each) => each.email === email);
  const mobile = account?.mobile ?? '';
  await phone.keys(await service.lastCode(mobile));
  // The first try gives the mobile number alone and is refused. The second adds the date of birth
  // and digits of the card.
  await phone.type('mobile', mobile);
  await phone.press('Verify Identity');
  await phone.sees('Sorry, you entered the wrong information. Please try again.');
  await phone.app.getByLabel('dob').first().click();
  await phone.keys('07031990');
  await phone.type('cardNumber', '400000');
  await phone.press('Verify Identity');

  const password = phone.app.getByLabel('password', { exact: true }).last();
  // The password still in use is refused as the new one, and the form stays open for another.
  await password.fill(SEEDED_PASSWORD);
  await phone.press('Reset password');
  await phone.sees("You can't use your most recent password.");
  await password.fill(newPassword);
  await password.press('Enter');
  await phone.press(/No thanks/);
  await phone.press('No thanks');

  await phone.press('Profile');
  await phone.press('Log out');
  await phone.press('existing account');
  // A locator is looked up afresh at each use, so the one from the reset finds the login field
  // too. The old password has to fail before the new one is tried.
  await password.fill(SEEDED_PASSWORD);
  await phone.press('login');
  await phone.sees(/didn’t match our records/);
  await password.fill(newPassword);
  await phone.press('login');
  await phone.app.getByRole('tab', { name: 'Orders' }).waitFor();
});
