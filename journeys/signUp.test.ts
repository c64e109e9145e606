/*
 * Signs up new consumers from the first form to the tabs, once for Australia and once for the
 * redesigned American screens. Typing goes largely through the keyboard, where Enter moves from
 * field to field, so the tests depend on which field has the focus. Each walk meets refusals on
 * the way and must be able to correct them without starting over. At the end the profile last sent
 * and the cards saved are compared with what was typed.
 */
import { expect, test } from 'vitest';
import { testCards } from '../server/cards/testCards';
import { field, fillInCard } from './forms';
import { type Opened, openPhone } from './openPhone';

const email = 'ada@example.com';
const password = 'heron-candle-7';

/**
 * Holds refused attempts as well as the accepted one, in the order sent, so callers take the last.
 */
const sentProfiles = async (service: Opened['service']) =>
  (await service.requests()).filter(({ path }) => path === '/v1/consumers/profile');

/** Such as in the messages, for the code. The app has the cursor where it was when they come back. */
async function lookElsewhere({ panel, app }: Opened['phone'], label: string) {
  await panel.world(({ appState }) => appState.leaveApp());
  // The focus has to be seen to go before the app is opened again. Otherwise the check below could
  // find the old focus and prove nothing.
  await app.locator(':focus').waitFor({ state: 'detached' });
  await panel.world(({ appState }) => appState.openApp());
  await app.getByLabel(label, { exact: true }).and(app.locator(':focus')).waitFor();
}

test('an Australian signs up in five steps, and logs in again', async () => {
  const { phone, service } = await openPhone();
  await phone.press('Create an account');
  await field(phone, 'email').fill('au@example.com');
  await field(phone, 'password').fill(password);
  await field(phone, 'mobile').fill('0491579455');
  await phone.press('next button');
  await phone.sees(/^This email already belongs/);
  // Only the email is replaced; password and number stay as typed, and Enter in the last field
  // sends the form.
  await field(phone, 'email').fill(email);
  await field(phone, 'mobile').press('Enter');

  await phone.sees('Enter the code we sent you');
  // Kept from before the new message is asked for: it must be refused afterwards, while the code
  // read after that is accepted.
  const firstCode = await service.lastCode();
  await phone.press('Resend SMS');
  await phone.sees('We’ve sent you a new code.');
  await lookElsewhere(phone, 'code input');
  await phone.keys(firstCode);
  await phone.sees(/That code is incorrect/);
  await phone.keys(await service.lastCode());

  await phone.sees('What’s your name?');
  // Each line goes into one field. The empty line passes over the other given names, which are
  // therefore sent as ''. The date is typed day first, so 07031990 becomes 1990-03-07.
  await phone.keys('User\n\nLark\n07031990');
  await phone.press('next button');
  await phone.sees(/given names can’t hold/);
  await field(phone, 'givenNames').fill('Ada');
  await phone.press('next button');

  // keys types into whatever has the focus, so the search field must have it first.
  await field(phone, 'searchText').and(phone.app.locator(':focus')).waitFor();
  await phone.keys('12 Wat');
  await phone.sees('12 Waterlily Close, Manly, NSW');
  await phone.press(/^12 Wattle Lane/);
  await phone.press('next button');
  // Declining the terms leaves the address step open, and the same button brings them up again.
  await phone.press('Disagree and close');
  // The first agreement is answered with this error. The consumer then goes on and agrees a second
  // time with nothing changed.
  await service.failNext('POST consumers/profile', 422, 'duplicate_identity');
  await phone.press('next button');
  await phone.press('Agree and continue');
  await phone.sees(/you already have a Tolvenar account/);
  await phone.press('next button');
  await phone.press('Agree and continue');

  await phone.sees('Add a payment method');
  // The account exists by now, so swiping back must not leave this step: the card is filled in
  // straight after.
  await phone.swipeBack();
  await fillInCard(phone, testCards.wrongDetails.number);
  await phone.press('next button');
  await phone.sees(/payment details don’t seem to be right/);
  // Replaces the number alone; the other details of the card are still in the form.
  await field(phone, 'cardNumber').fill(testCards.visa.number);
  await phone.press('next button');

  await phone.press(/No thanks/);
  await phone.press('No thanks');
  await phone.sees('Can Tolvenar send you notifications?');
  await phone.press('allow-notifications');
  // The question is looked for on the page and not in the app's frame, as it belongs to the phone.
  await phone.page.getByRole('alertdialog').getByText('Don’t allow').click();
  await phone.app.getByRole('tab', { name: 'Orders' }).waitFor();

  expect((await sentProfiles(service)).at(-1)).toMatchObject({
    email,
    status: 200,
    body: {
      name: { givenNames: 'Ada', otherGivenNames: '', surname: 'Lark' },
      dob: '1990-03-07',
      address: { line1: '12 Wattle Lane', suburb: 'Brunswick', state: 'VIC', postcode: '3056' },
      preferredLocale: 'en-AU',
    },
  });
  // Two numbers were sent, but the refused one must not have been saved.
  await expect.poll(() => service.savedCards(email)).toHaveLength(1);

  await phone.press('Profile');
  await phone.press(/^Log ?out$/i);
  await phone.press('existing account');
  await field(phone, 'email').fill(email);
  await field(phone, 'password').fill(password);
  await phone.press('login');
  await phone.app.getByRole('tab', { name: 'Orders' }).waitFor();
});

test('an American signs up in the redesign, with a break, and sees the spending limit', async () => {
  const { phone, service } = await openPhone({ country: 'US', flags: 'registration-redesign-v1' });
  await phone.press('Create an account');
  await field(phone, 'email').click();
  await phone.keys(email);
  await lookElsewhere(phone, 'email');
  // Goes on in the email field, where the cursor must be after the break: Enter leads to the
  // password, and another to the number.
  await phone.keys(`\n${password}\n5035550170`);
  await phone.press('Continue');
  await phone.sees('Enter the 6-digit code we sent to +1 503 555 0170');
  // A restart in the middle must come back to this step with the number still known.
  await phone.panel.restart();
  await phone.sees('Enter the 6-digit code we sent to +1 503 555 0170');
  await phone.press('Resend SMS');
  await phone.sees('New code sent');
  await lookElsewhere(phone, 'code input');
  await phone.keys(await service.lastCode());

  await field(phone, 'firstName').click();
  // Here the month comes first: 03071990 is the same 7 March 1990 that the Australian types as
  // 07031990.
  await phone.keys('Ada\n\nLark\n03071990');
  await phone.sees('March 07 1990');
  await field(phone, 'Residential address').click();
  await phone.type('searchText', 'Juniper');
  await phone.sees(/^Apt 3/);
  await phone.press(/^Apt 3/);
  // The error names the ZIP code, so the address found by search has to be mended by hand.
  await service.failNext('POST consumers/profile', 422, 'postcode_invalid');
  await phone.press('Agree and continue');
  await phone.sees('Please enter a valid ZIP code.');

  await field(phone, 'Residential address').click();
  await phone.press('Enter manually instead');
  await field(phone, 'postcode').fill('98101');
  await phone.app
    .getByRole('button')
    .filter({ has: phone.app.getByLabel('state') })
    .click();
  await phone.press('WASHINGTON');
  // Waits until the choice has arrived in the field, so that the address isn't confirmed with the
  // old state.
  await expect.poll(() => field(phone, 'state').inputValue()).toBe('WASHINGTON');
  await phone.press('Confirm address');
  await phone.press('Agree and continue');

  await phone.sees('Billing address');
  await fillInCard(phone, testCards.wrongDetails.number);
  await phone.press('Add your card');
  await field(phone, 'Error message').waitFor();
  await field(phone, 'cardNumber').fill(testCards.visa.number);
  await phone.press('Add your card');

  await phone.sees('Turn on notifications');
  await phone.press('Turn on notifications');
  // Exact, since "Allow" would otherwise match "Don’t allow" too.
  await phone.page.getByRole('alertdialog').getByText('Allow', { exact: true }).click();
  await phone.app.getByLabel('allow-pin-code').waitFor();
  await phone.press(/^Skip/);
  await phone.sees('$1000.00');
  await phone.press('Start shopping');
  await phone.app.getByRole('tab', { name: 'Orders' }).waitFor();

  // Street and flat come from the search, postcode and state from the manual form. The state is
  // picked as WASHINGTON but sent as WA.
  expect((await sentProfiles(service)).at(-1)?.body).toMatchObject({
    name: { givenNames: 'Ada', surname: 'Lark' },
    dob: '1990-03-07',
    address: { line1: '480 Juniper Street', line2: 'Apt 3', state: 'WA', postcode: '98101' },
    preferredLocale: 'en-US',
  });
  await expect.poll(() => service.savedCards(email)).toHaveLength(1);
});
