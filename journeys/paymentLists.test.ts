/*
 * Goes through the lists in which a consumer chooses how to pay: the saved cards, the card tab, a
 * barcode and a single instalment. Some lists save a choice at once, others wait for a button, and
 * the tests tell these apart by asking the service what is preferred. `row` finds an entry, and
 * `marked` waits until that entry is the chosen one. Refusals are set for one request at a time,
 * so the same press can fail first and succeed afterwards.
 */
import { expect, test } from 'vitest';
import { type WalletCard, walletCards } from '../server/apple-pay/walletCards';
import { testCards } from '../server/cards/testCards';
import { fillInCard } from './forms';
import { type Opened, openPhone } from './openPhone';
import { signIn } from './signIn';

type Phone = Opened['phone'];

const APPLE_PAY = 'apple-pay-servicing,apple-pay-standard';

/**
 * Goes straight to a list by a link with the name of the screen, whatever screen the phone is on.
 */
const open = ({ panel }: Phone, route: string) =>
  panel.follow(`https://www.tolvenar.example/en-AU?screenName=${route}`);

/**
 * A string matches part of the name, so the last four digits are enough to find a card.
 */
const row = ({ app }: Phone, name: string | RegExp) => app.getByRole('radio', { name }).last();
const marked = ({ app }: Phone, name: string | RegExp) =>
  app.getByRole('radio', { name, checked: true }).last().waitFor();

test('a consumer in New Zealand changes, deletes and adds cards', async () => {
  const { phone, service } = await openPhone({
    device: 'android',
    country: 'NZ',
    flags: APPLE_PAY,
  });
  const { app, page, press, sees, seesNo } = phone;
  const saved = () => service.savedCards('nz@example.com');
  await signIn(page, 'nz@example.com');
  await open(phone, 'paymentList');
  await marked(phone, /1234 Preferred Card/);
  await sees('Cannot use American Express with Tolvenar');
  // The entry is listed but can't be chosen.
  await expect.poll(() => row(phone, '3456').isDisabled()).toBe(true);
  // The flags are on, yet New Zealand gets no Apple Pay. The check comes after the cards are
  // there, as an empty screen would pass it too.
  await expect.poll(() => app.getByText(/Apple\sPay/).count()).toBe(0);

  // The choice is saved on the press. When that fails, the mark has to be on 1234 again; the next
  // choice is saved.
  await service.failNext('POST consumers/cards/*/preferred', 422);
  await row(phone, '9012').click();
  await app.getByTestId('errorMessage').waitFor();
  await marked(phone, /1234 Preferred Card/);
  await row(phone, '5678').click();
  await marked(phone, /5678 Preferred Card/);

  const remove = async (ending: string) => {
    await press(/^EDIT$/);
    // The delete button is beside the radio and not inside it, hence the step up to the parent.
    await row(phone, ending).locator('..').getByTestId('deleteCardBtn').click();
  };
  // A refused removal leaves the list as it was, and EDIT can be pressed again for the next card.
  await remove('1234');
  await sees('Your card is linked to outstanding orders and cannot be removed');
  await remove('9012');
  await marked(phone, '5678');
  await seesNo('9012');
  // An empty object matches any card. This asks for three cards in all, with the preferred one in
  // the middle.
  await expect
    .poll(() => saved())
    .toMatchObject([{}, { truncatedNumber: '5678', preferred: true }, {}]);

  await press(/^EDIT$/);
  await press('Add a debit or credit card');
  await fillInCard(phone, testCards.visa.number);
  await press('confirm');
  // The added card becomes the preferred one without being picked, and the list is no longer being
  // edited.
  await marked(phone, /1111 Preferred Card/);
  await sees(/^EDIT$/);
});

test('a consumer sets up Apple Pay, and finds it preferred in every list', async () => {
  const flags = `${APPLE_PAY},profile-screens-redesign-v1`;
  const { phone, service } = await openPhone({ flags });
  const { app, page, panel, press, sees, seesNo } = phone;
  const preferred = async () => (await service.paymentMethods('au@example.com')).preferred;
  // With no card in the wallet, Apple Pay has to be set up before it can be chosen.
  await panel.world(({ wallet }) => wallet.cards.set([]));
  await signIn(page, 'au@example.com');
  await open(phone, 'paymentList');
  await press(/Learn more about Apple/);
  await sees('Apple Pay as a repayment method');
  await press('Close button');
  await seesNo('Apple Pay as a repayment method');

  await press('Set up Apple Pay');
  // This button is looked for on the whole page, as it belongs to the wallet and not to the app.
  // `comeBack` then returns to the app.
  await page.getByRole('button', { name: 'Add a debit card' }).click();
  await panel.comeBack();
  await marked(phone, /Apple\sPay Preferred/);
  await expect.poll(() => preferred()).toBe('APPLE_PAY');
  // The mark must have moved: no card may still be called preferred beside Apple Pay.
  await expect.poll(() => app.getByText('Preferred').count()).toBe(1);

  await row(phone, '1234').click();
  await marked(phone, /1234 Preferred/);
  await expect.poll(() => preferred()).toBe('CREDIT_CARD');
  // The first press fails at the service and the card stays preferred. The second meets no failure
  // and is saved.
  await service.failNext('POST consumers/applepay/preferred', 500);
  await row(phone, /Apple\sPay/).click();
  await marked(phone, /1234 Preferred/);
  await row(phone, /Apple\sPay/).click();
  await expect.poll(preferred).toBe('APPLE_PAY');

  // Another list, reached by its own link, has to show the same choice.
  await open(phone, 'paymentMethods');
  await marked(phone, /Apple\sPay Preferred/);
});

test('the card tab’s list saves at once, deletes, and adds under its second tab', async () => {
  const { phone, service } = await openPhone({ flags: APPLE_PAY });
  const { app, page, press, sees, seesNo } = phone;
  // The phone holds the consumer's card before the login. If the service has none ready, nothing
  // is put there.
  await phone.panel.world(
    ({ cardWallet }, card) => card && cardWallet.hold(card),
    await service.readyPosCard('au@example.com'),
  );
  await signIn(page, 'au@example.com');
  await app.getByRole('tab', { name: /Card/ }).click();
  await sees('When you’re ready to pay in-store');
  await open(phone, 'tolvenarCardPaymentList');
  await marked(phone, '1234');
  const done = app.getByTestId('doneBtn');
  // The button wakes only once the choice differs from the one the list opened with.
  await expect.poll(() => done.isDisabled()).toBe(true);
  await row(phone, /Apple\sPay/).click();
  await marked(phone, /Apple\sPay/);
  await expect.poll(() => done.isDisabled()).toBe(false);

  await press(/^EDIT$/);
  await row(phone, '9012').locator('..').getByTestId('deleteCardBtn').click();
  // Seeing another card first shows that the list is there, so the missing 9012 was deleted and
  // isn't just late.
  await row(phone, '5678').waitFor();
  await seesNo('9012');

  await press('New payment method');
  // A refused card leaves the form open, and the second number is typed into the same one.
  await fillInCard(phone, testCards.noFunds.number);
  await press('confirm');
  await sees(/isn’t enough money/);
  await fillInCard(phone, testCards.visa.number);
  await press('confirm');
  await row(phone, '1111').click();
  await marked(phone, '1111');
  // The service must have the new card before the list is closed.
  await expect.poll(() => service.savedCards('au@example.com')).toHaveLength(4);
  await done.click();
  await seesNo('New payment method');
});

test('a consumer with a barcode out changes to Apple Pay, and makes the next one with it', async () => {
  const consumer = 'regular@example.com';
  const { phone, service } = await openPhone({ flags: APPLE_PAY, contactless: 'no' });
  const { app, page, press, sees, seesNo } = phone;
  // One status for each barcode of the consumer, the newest first.
  const statuses = async () =>
    (await service.inStore(consumer)).preApprovals.map(({ status }) => status);
  await signIn(page, consumer);
  await press('In-Store');
  await press('Next');
  await press('Got it');
  await press('Create a barcode');
  await sees(/Expires in/);

  await app.getByText(/1234/).last().click();
  await marked(phone, '1234');
  const confirm = app.getByTestId('doneBtn');
  await expect.poll(() => confirm.isDisabled()).toBe(true);
  // Goes to another card and back: the button follows the difference from the card in use, not the
  // mere fact of a press.
  await row(phone, '5678').click();
  await expect.poll(() => confirm.isDisabled()).toBe(false);
  await row(phone, '1234').click();
  await expect.poll(() => confirm.isDisabled()).toBe(true);
  await row(phone, /Apple\sPay/).click();
  // Picking alone saves nothing here. Only the button does, and it also cancels the barcode that
  // was made with the card.
  expect((await service.paymentMethods(consumer)).preferred).toBe('CREDIT_CARD');
  await confirm.click();
  await expect.poll(statuses).toEqual(['CANCELLED']);

  const sheet = page.getByRole('dialog', { name: 'Apple Pay sheet' });
  await press('Confirm with Tolvenar');
  await sheet.getByText('AUTHORISATION FOR 4 PAYMENTS.').waitFor();
  // Closing the sheet makes no barcode, and the consumer can confirm again.
  await sheet.getByRole('button', { name: 'Close' }).click();
  await sees('Confirm with Tolvenar');
  await press('Confirm with Tolvenar');
  await sheet.getByRole('button', { name: 'Pay', exact: true }).click();
  await sees(/Expires in/);
  await seesNo('Confirm with Tolvenar');
  // One new barcode beside the cancelled one, so the closed sheet left no trace.
  await expect.poll(() => statuses()).toEqual(['ACTIVATED', 'CANCELLED']);
});

test('a consumer with a restricted card pays an instalment with Apple Pay, at the third attempt', async () => {
  const flags = `${APPLE_PAY},apple-pay-pay-now,card-issuer-check-enabled`;
  const { phone, service } = await openPhone({ flags });
  const { app, page, panel, press, sees } = phone;
  async function atSheet(card: WalletCard, name: string) {
    // The wallet gets this one card before the sheet opens, in place of what it held.
    await panel.world(({ wallet }, held) => wallet.cards.set(held ? [held] : []), card);
    await row(phone, /Apple\sPay/).click();
    await press(/^Confirm$/);
    const sheet = page.getByRole('dialog', { name: 'Apple Pay sheet' });
    // The amount must be on the sheet before a button is pressed; it may stand there more than
    // once.
    await sheet.getByText('25 AUD').first().waitFor();
    await sheet.getByRole('button', { name, exact: true }).click();
  }
  await signIn(page, 'regular@example.com');
  await press(/^Orders/);
  await app.getByText('Otter & Pine').filter({ visible: true }).first().click();
  await app.getByText('Pay now').filter({ visible: true }).last().click();
  await press('Show my other cards');
  await row(phone, '9012').click();
  // The warning comes as soon as the card is picked, before anything is confirmed.
  await sees(/^Fernhollow Credit has restricted their credit cards/);

  await atSheet(walletCards.debit, 'Close');
  // After a closed sheet the choice is back on the card, which is why `atSheet` picks Apple Pay
  // each time.
  await marked(phone, '1234');
  await atSheet(walletCards.prepaid, 'Pay');
  await sees(/^Prepaid cards can/);
  await press('Close button');
  await atSheet(walletCards.debit, 'Pay');
  await sees('Your payment was successfully made!');
  // Of the three sheets only the last has paid: one payment of 2500.
  await expect
    .poll(() => service.takenPayments())
    .toMatchObject([{ cents: 2500, source: expect.stringMatching(/4821$/) }]);
});
