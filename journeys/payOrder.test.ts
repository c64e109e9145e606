/*
 * Pays orders in instalments, in custom amounts, by Apple Pay and with a new card, and compares
 * what the phone says with what the service has taken. Much of it turns on answers that are lost,
 * held back or refused: the phone may not know that it has paid, and must not pay twice. The tests
 * therefore read `takenPayments` after the risky steps, since the screen alone could not show a
 * second charge. Amounts follow from one step to the next, so a changed payment shifts the later
 * ones.
 */
import { expect, test } from 'vitest';
import { testCards } from '../server/cards/testCards';
import { enterLogin, fillInCard } from './forms';
import { type Opened, openPhone } from './openPhone';
import { signIn } from './signIn';

type Phone = Opened['phone'];

/**
 * Flags are joined by commas, so a test can append its own to these.
 */
const redesign = 'order-redesign-v1,payments-redesign-v1';
const PAID = 'Your payment was successfully made!';

/**
 * The same text can stand in hidden elements as well, so these are left out before the first match
 * is taken.
 */
const row = ({ app }: Phone, name: string | RegExp) =>
  app.getByText(name).filter({ visible: true }).first();
/**
 * Serves as a check: it ends once a disabled button of that name is there, and times out
 * otherwise.
 */
const isGrey = ({ app }: Phone, name: string | RegExp) =>
  app.getByRole('button', { name, disabled: true }).waitFor();
/** By key: a click may miss while the sheet moves up with the keypad. */
const confirmAmount = ({ app }: Phone, name: string) =>
  app.getByRole('button', { name, exact: true, disabled: false }).press('Enter');

test('a consumer pays three instalments, then an amount whose answer is lost, and changes the card', async () => {
  const { phone, service } = await openPhone({ device: 'android', flags: redesign });
  const { app, page, panel, press, sees, type } = phone;
  await signIn(page, 'early-payer@example.com');
  await press(/^Orders/);
  await row(phone, 'Lumen Home').click();

  await press('Make a payment');
  await sees('Pay $50.20'); // the first payment is overdue, the second due today
  await app.getByRole('checkbox', { name: 'Third payment' }).press('Space');
  // The third payment may be added, but the overdue one can't be left out for it. The button stays
  // grey until the first is ticked again.
  await app.getByRole('checkbox', { name: 'First payment', checked: true }).click();
  await sees(/^You must select your current due and overdue payments/);
  await isGrey(phone, 'Make a payment');
  await app.getByRole('checkbox', { name: 'First payment' }).click();
  // Three instalments of $25.10.
  await press('Pay $75.30');
  await sees('Total payment');
  await app.getByRole('radio', { name: /1234/, checked: true }).waitFor();
  // The second click must not pay again: 7530 may stand only once among the taken payments below.
  await app.getByTestId('confirmPaymentButton').dblclick();
  await sees(PAID);
  await app.getByRole('button', { name: /^Third payment.*Paid$/ }).waitFor();

  await press('Make a payment');
  await press('Or make a custom payment');
  // One cent more than the $25.10 that is left after three of four instalments.
  await type('Custom payment amount', '25.11');
  await sees('Your amount should be between $0.01 and $25.10.');
  await type('Custom payment amount', '12.50');
  await confirmAmount(phone, 'Pay $12.50');
  await press(/5678/);
  await app.getByTestId('paymentCvvCodeInput').fill('737');
  // The service takes it, and the phone goes offline before the answer is there.
  await page.route(
    '**/custom-payment/confirm',
    async (confirm) => {
      // The request reaches the service and its answer is dropped here; aborting then looks like a
      // broken connection to the phone. It works for one request only, so the next confirmation
      // passes untouched.
      await confirm.fetch();
      await panel.offline();
      await confirm.abort();
    },
    { times: 1 },
  );
  await press('confirmButton');
  await sees('Uh-oh, something went wrong with your payment. Please try again.');
  await panel.online();
  await press('Close button');
  // The service already has the $12.50, so this second confirmation must find that payment and not
  // make another. $25.10 less $12.50 leaves $12.60.
  await press('confirmButton');
  await sees('Remaining');
  await sees('$12.60');
  // With an array, `toMatchObject` compares the length too, so a third payment would fail here.
  await expect
    .poll(() => service.takenPayments())
    .toMatchObject([
      { cents: 7530, source: expect.stringMatching(/^VISA.*1234$/) },
      { cents: 1250, source: expect.stringMatching(/^MASTERCARD.*5678$/) },
    ]);

  await press(/•••• 1234/);
  // The card in use is no change, so there is nothing to confirm until another one is picked.
  await isGrey(phone, 'confirmButton');
  await press(/3456/);
  // Refuses one change only. The same button succeeds after the message is closed, with the choice
  // still in place.
  await service.refuseNextMethodChange('previous_order_required');
  await press('confirmButton');
  await sees('To change your card you need to have one paid off order.');
  await press('Close button');
  await press('confirmButton');
  await sees('Your card has successfully changed!');
  await app.getByRole('button', { name: /•••• 3456/ }).waitFor();

  await panel.back();
  await sees('Total you owe');
  // The $12.60 left on this order and $45.00 owed besides.
  await sees('$57.60');
});

test('a consumer who loses the connection as they pay hears what became of it before they pay more', async () => {
  const { phone, service } = await openPhone({ flags: redesign });
  const { app, page, panel, press, sees, type } = phone;
  /** The service takes it, and the phone goes offline before the answer is there. */
  const loseAnswer = (confirm: string) =>
    page.route(
      confirm,
      async (sent) => {
        await sent.fetch();
        await panel.offline();
        await sent.abort();
      },
      { times: 1 },
    );
  // Amounts in the order in which they were taken, so the lists below also show which payment came
  // when.
  const cents = async () => (await service.takenPayments()).map((payment) => payment.cents);
  const payAmount = async (amount: string) => {
    await press('Make a payment');
    await press('Or make a custom payment');
    await type('Custom payment amount', amount);
    await confirmAmount(phone, `Pay $${amount}`);
    await press('confirmButton');
  };
  await signIn(page, 'early-payer@example.com');
  await press(/^Orders/);
  await row(phone, 'Lumen Home').click();

  // From the order, which tells it by itself.
  await loseAnswer('**/custom-payment/confirm');
  await payAmount('10.00');
  await sees('Uh-oh, something went wrong with your payment. Please try again.');
  await press('Close button');
  // Both screens are left while the phone is offline, so that it is the order which meets the
  // returning connection.
  for (const _ of ['payment', 'instalments']) await panel.back();
  await panel.online();
  // $100.40 less the $10.00 whose answer was lost. The $20.00 is paid only after this is told.
  await sees(/^Your earlier payment went through\. You now owe \$90\.40 on this order/);
  await payAmount('20.00');
  await sees(PAID);
  await expect.poll(cents).toEqual([1000, 2000]);

  // From the list, where the next instalment stands in the place of the one that was paid.
  await panel.back();
  await loseAnswer('**/card/confirm');
  // The button has the same name before and after a payment. After the lost one it stands for the
  // next instalment, so a second press could pay that unawares.
  const payFirst = () => app.getByRole('button', { name: 'pay now' }).last().click();
  await payFirst();
  await press('confirmButton');
  await sees(/^Uh-oh/);
  await press('Close button');
  await panel.back();
  await panel.online();
  await payFirst();
  // Brings the news and takes no money: the list of amounts still has a single 1500. Only the
  // confirmation after the message is closed pays the next $15.00.
  await press('confirmButton');
  await sees('Payment received');
  await sees(/^Your earlier payment went through\. You now owe \$30\.00 on this order/);
  await press('Close button');
  await expect.poll(cents).toEqual([1000, 2000, 1500]);
  await press('confirmButton');
  await sees(PAID);
  await expect.poll(cents).toEqual([1000, 2000, 1500, 1500]);
});

test('a consumer pays with Apple Pay, logs out before the answer, and has paid once', async () => {
  const { phone, service } = await openPhone({
    flags: `${redesign},apple-pay-servicing,apple-pay-pay-now`,
  });
  const { app, page, panel, press, sees } = phone;
  const openOrder = async () => {
    await press(/^Orders/);
    await row(phone, 'Velo North').click();
  };
  const openSheet = async () => {
    await app.getByRole('radio', { name: /Apple\sPay/ }).click();
    await app.getByTestId('confirmPaymentButton').dblclick();
    // The wait accepts one matching heading only, so a double click that opened two sheets would
    // fail here.
    await page.getByRole('heading', { name: 'Apple Pay' }).waitFor();
  };
  await signIn(page, 'early-payer@example.com');
  await openOrder();
  await press('Make a payment');
  await press('Pay $15.00');
  await openSheet();
  // Closing the sheet pays nothing and leaves the order payable, so it can be opened again.
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await openSheet();
  // Holds back the answer, not the payment: the service counts one as taken before `release` is
  // called.
  await service.hold('POST consumers/payment-schedules/card/confirm');
  await page.getByRole('button', { name: 'Pay', exact: true }).dblclick();
  await expect.poll(() => service.takenPayments()).toHaveLength(1);

  // One step back for each screen named, until the tabs can be reached.
  for (const _ of ['payment', 'instalments', 'order']) await panel.back();
  await press('Profile');
  await press('Log out');
  await press('Log In');
  // The answer is let go while nobody is logged in. After the login the order has to show the
  // payment from what the service knows.
  await service.release();
  await enterLogin(phone, 'early-payer@example.com');
  await openOrder();
  await sees('$30.00');
  await app.getByRole('button', { name: /^Second payment.*Paid$/ }).waitFor();
  await expect
    .poll(() => service.takenPayments())
    .toMatchObject([{ cents: 1500, source: expect.stringMatching(/4821$/) }]);
});

test('a consumer in Great Britain pays on the older screens with a new card that the bank checks', async () => {
  const { phone, service } = await openPhone({
    device: 'android',
    country: 'GB',
    flags: 'custom-payment-enable,3DS-enabled',
  });
  const { app, page, panel, press, sees, seesNo, type } = phone;
  // Looked up anew at each use, so it also finds the frame of the second and third attempt.
  const bank = app.frameLocator('iframe');
  await signIn(page, 'gb@example.com');
  await press(/^Orders/);
  await row(phone, 'Otter & Pine').click();

  await press('Make a payment');
  await press('Or enter a custom amount');
  // A third decimal is rounded: 4.125 is shown as £4.13 and taken as 413.
  await type('Custom payment amount', '4.125');
  await confirmAmount(phone, 'Pay');
  await sees('£4.13');
  await press('Use a new card');
  await fillInCard(phone, testCards.visa.number);

  await press('confirmButton');
  await bank.getByText('Is this you?').waitFor();
  // The same payment is tried three times, first left, then declined, then approved. The card
  // isn't typed again in between.
  await panel.back();
  await sees(/^Authentication cancelled/);
  await press('Close button');

  await press('confirmButton');
  await bank.getByText('Decline').click();
  await sees(/^Authentication failed/);
  await app.getByRole('button', { name: 'Dismiss' }).waitFor({ state: 'detached' });
  await press('Close button');
  // Neither the cancelled nor the declined attempt may have taken money.
  await expect.poll(() => service.takenPayments()).toEqual([]);

  await press('confirmButton');
  await bank.getByText('Approve').click();
  await sees(PAID);
  await seesNo('Use a new card');
  await app.getByRole('button', { name: 'Make a payment' }).waitFor();
  await expect
    .poll(() => service.takenPayments())
    .toMatchObject([{ cents: 413, currency: 'GBP', source: expect.stringMatching(/1111$/) }]);
  await expect.poll(() => service.savedCards('gb@example.com')).toHaveLength(4);

  // What `told` gives back must hold neither the name nor these digits of the card, with or
  // without a space between them.
  expect(await panel.told()).not.toMatch(/4111 ?1111|Ada Lark/);
});
