/*
 * Changes what a consumer keeps under Profile: the e-mail address, the addresses for home and
 * parcels, a membership, and an invitation to a friend. `openProfile` signs in, opens the tab and
 * hands out helpers bound to that phone, so that each test begins at the same screen. Most steps
 * give a wrong value first and then a good one in the same form. `leave` goes back one screen at a
 * time, and what was saved is then read from the row that leads to it.
 */
import { expect, test } from 'vitest';
import { type Options, openPhone } from './openPhone';
import { signIn } from './signIn';

async function openProfile(options: Options, email = 'au@example.com') {
  const { phone, service } = await openPhone(options);
  await signIn(phone.page, email);
  await phone.press('Profile');
  return {
    phone,
    service,
    row: (title: string) => phone.app.getByTestId(`profileRow:${title}`),
    // The whole name has to match, with its case, so 'email' doesn't find 'Email'.
    field: (name: string) => phone.app.getByRole('textbox', { name, exact: true }),
    toggle: (name: string) => phone.app.getByRole('switch', { name }),
    /** From the screen with this text, once that has gone. */
    async leave(text: string | RegExp) {
      // Either the back button or one called Profile leads back. The last match is taken, and the
      // wait keeps the next step from acting on the screen that is being left.
      await phone.app
        .getByRole('button', { name: /^(Back button|Profile)$/ })
        .last()
        .click();
      await phone.seesNo(text);
    },
  };
}

test('a consumer changes the e-mail address, which ends the quick logins', async () => {
  const { phone, service, row, field, toggle, leave } = await openProfile({ device: 'android' });
  const enterCode = async (step: string, code: string) => {
    // Each step has an input of its own. Waiting for it keeps the digits of one code out of the
    // input of another.
    await phone.app.getByTestId(`verificationCode_Input:ChangeEmail-${step}`).waitFor();
    await phone.keys(code);
  };

  await phone.press('Login settings');
  await phone.press('Log out: Tablet');
  await phone.seesNo('Tablet');
  await toggle('Use fingerprint to log in').click();
  await toggle('Use a PIN to log in').click();
  // The PIN is pressed key by key, once to set it and once to repeat it.
  for (const heading of ['Enter a 4-digit pincode', 'Re-enter your pincode']) {
    await phone.sees(heading);
    for (const digit of '2580') await phone.press(digit);
  }
  await phone.seesNo('Re-enter your pincode');
  // Fingerprint and PIN are both on. Without this, their absence at the end would prove nothing.
  await expect.poll(() => phone.app.getByRole('switch', { checked: true }).count()).toBe(2);
  await leave('Use a PIN to log in');

  await phone.press('My details');
  await row('Email').click();
  await field('email').fill('isla@example.com');
  await phone.press('Update');
  // A wrong code closes the step, so the change has to be started again with Update.
  await enterCode('VerifySms', '000000');
  await phone.sees('Sorry! That code is incorrect. Please try again.');
  await phone.seesNo('Enter the SMS code');

  await phone.press('Update');
  await phone.sees('Resend SMS');
  // Counted before the press, so that exactly one more message can be awaited. Reading the code
  // earlier could give the one from before.
  const sent = (await service.messages()).length;
  await phone.press('Resend SMS');
  await expect.poll(service.messages).toHaveLength(sent + 1);
  await enterCode('VerifySms', await service.lastCode());
  await phone.sees('Enter the code we sent to your new email.');
  // The second code goes to the new address, which shows that the consumer can read mail there.
  await enterCode('VerifyNewEmail', await service.lastCode('isla@example.com'));
  await phone.sees('Your email has been updated');
  await phone.seesNo('Enter the email code');
  await leave('Your email has been updated');
  await row('Email').getByText('isla@example.com').waitFor();
  await leave('Residential address');

  // Neither finger nor PIN opens the account any more.
  await phone.press('Log out');
  await phone.sees('Shop now. Pay later.');
  // Even after a restart the app has to ask for the login by e-mail, with the new address already
  // filled in.
  await phone.panel.restart();
  await phone.press('existing account');
  await expect
    .poll(() => phone.app.getByLabel('Email').last().inputValue())
    .toBe('isla@example.com');
});

test('a consumer moves house and says where parcels go', async () => {
  const flags = 'modify-delivery-shipping-address-enabled,profile-screens-redesign-v1';
  const { phone, row, field, toggle, leave } = await openProfile({ flags });
  await phone.press('My details');

  await row('Residential address').click();
  // Two refusals in the same form: first the kind of address, then a postcode of two digits. Each
  // is corrected before Update is pressed again.
  await field('address').first().fill('PO Box 12');
  await phone.press('Update');
  await phone.sees('Sorry we do not accept PO Box addresses');
  await field('address').first().fill('4 Finch Lane');
  await field('postcode').fill('30');
  await phone.press('Update');
  await phone.sees('Please enter a valid postcode or ZIP code.');
  await field('postcode').fill('3057');
  await phone.press('Update');
  await row('Residential address').getByText('4 Finch Lane, Brunswick, VIC, 3057').waitFor();

  await row('Delivery address').click();
  await phone.press('Add delivery address');
  await field('delivery name').fill('Ruth Penrose');
  await field('phone number').fill('0491570157');
  // Part of the street is enough to bring up suggestions, and pressing one fills in the address.
  await field('searchText').fill('12 Wat');
  await phone.app.getByRole('button', { name: /^12 Wattle Lane, Brunswick/ }).click();
  await toggle('Set as preferred address').click();
  await phone.press('Save address');
  await phone.sees('Delivery address added');
  // Set as preferred, the new address is the chosen one at once.
  await phone.app.getByRole('radio', { name: /^Ruth Penrose/, checked: true }).waitFor();

  await phone.press('Edit');
  await phone.press('Delete: 5 Heron Court');
  await phone.seesNo('5 Heron Court');
  // Choosing another address moves the mark away from the new one, and the row on the screen
  // before has to follow.
  await phone.press(/88 Foundry Square Level 4/);
  await phone.app.getByRole('radio', { name: /88 Foundry Square/, checked: true }).waitFor();
  await leave('Choose where your orders should go.');
  await row('Delivery address').getByText('88 Foundry Square').waitFor();
});

test('a consumer links a frequent-flyer number and invites a friend', async () => {
  const flyer = 'qantas-frequent-flyer-enabled,qantas-frequent-flyer-registration-enabled';
  const flags = `${flyer},refer-a-friend,profile-redesign-v2`;
  const { phone, service, row, field, leave } = await openProfile({ flags }, 'new.au@example.com');

  await phone.press('My details');
  await row('Frequent flyer').click();
  await field('Member number').fill('1900000042');
  await phone.press('Link membership');
  await phone.sees('This membership is linked to another account.');
  // The first number belongs to another account. The next one is free, and its date is checked by
  // shape only, as it changes with the day of the run.
  await field('Member number').fill('1900000043');
  await phone.press('Link membership');
  await phone.sees(/^Member 1900000043, linked on \d\d\/\d\d\/\d{4}$/);
  await phone.seesNo('Member number');
  await leave('Residential address');

  await phone.press('Refer a friend, get $10');
  // Fails once, so the consumer sees the message and can press the same button again.
  await service.failNext('POST /au/promo/v1/referral/offer', 500);
  await phone.press('Start sharing');
  await phone.sees('Sorry, we couldn’t create your link. Please try again.');
  const sheet = phone.page.getByRole('dialog', { name: 'Share sheet' });
  // The sheet is cancelled first and sent the second time. Only the sent one may be in the list
  // below, which has a single entry.
  for (const answer of ['Cancel', 'Send']) {
    await phone.press('Start sharing');
    await sheet.getByRole('button', { name: answer }).click();
  }
  await expect
    .poll(() => phone.panel.world(({ share }) => share.sent.get()))
    .toEqual([
      {
        title: '$10 off your first Tolvenar order',
        subject: '$10 off your first Tolvenar order',
        message: 'Join me on Tolvenar and get $10 off your first order over $50.',
        url: expect.stringMatching(/^https:\/\/friends\.tolvenar\.example\/\w+$/),
      },
    ]);
  await phone.press('Terms apply');
  await phone.app.frameLocator('iframe').getByRole('heading', { name: 'Referral Terms' }).waitFor();
});
