/*
 * Two journeys with the in-store card on an Android: one from the tutorial through the PIN to the
 * wallet, the other paying at a terminal. The first goes through the setup on the screen, partly
 * with the shared card steps. The second gets a ready card from the service and places it in the
 * phone's wallet before signing in, so it can begin with the payment. Both also check the
 * service's records.
 */
import { expect, test } from 'vitest';
import { addToGooglePay, openCardTab, readCardTutorial } from './inStoreCardSteps';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

test('a new consumer creates the card, gives it a PIN and puts it into the wallet', async () => {
  const consumer = 'new.au@example.com';
  const { phone, service } = await openPhone({ device: 'android', country: 'AU' });
  const { app, page, press, sees } = phone;
  await signIn(page, consumer);
  await openCardTab(phone);
  await readCardTutorial(phone);

  await press('Create a PIN now');
  // The PIN is typed into a frame within the app, so its fields have to be looked for there.
  const issuer = app.frameLocator('iframe');
  await issuer.getByLabel('New PIN').fill('4826');
  await issuer.getByLabel('Confirm PIN').fill('4826');
  // The toast stays for a few seconds only: the wait for it stands before the press.
  await Promise.all([
    sees('Your PIN has been changed successfully'),
    issuer.getByRole('button', { name: 'Set PIN' }).click(),
  ]);
  await sees('add the Tolvenar Card to your Google Pay now');
  // The state between the two halves: the PIN is set, but no wallet has the card yet.
  await expect
    .poll(() => service.posCard(consumer))
    .toMatchObject({ pinSet: true, walletTokens: [] });

  await addToGooglePay({ phone, service });
  await sees('You haven’t added any payment methods yet');
  // The card is in the wallet now, but the consumer has no payment method, and the button to pay
  // must not be offered.
  await expect.poll(() => app.getByText('Pay in-store now with Google Pay').count()).toBe(0);
});

test('a consumer pays with the card at a terminal, and has less left to spend', async () => {
  const consumer = 'regular@example.com';
  const { phone, service } = await openPhone({ device: 'android', country: 'AU' });
  const { app, page, panel, press, sees } = phone;
  const amount = async () =>
    Number((await app.getByTestId('availableToSpend').textContent())?.slice(1));
  const terminal = page.getByRole('button', { name: 'Hold to the terminal' });
  // world sends the function as text and its argument as JSON, so the card has to be handed in: a
  // variable of this test would be unknown in the page. The argument may be undefined by its type,
  // hence the check.
  await panel.world(
    ({ cardWallet }, card) => card && cardWallet.hold(card),
    await service.readyPosCard(consumer),
  );
  await signIn(page, consumer);
  await openCardTab(phone);
  await press('When you’re ready to pay in-store');
  // Waits for a real amount before noting it. Noted too early it could be 0 or NaN, and the
  // difference at the end would mean nothing.
  await expect.poll(amount).toBeGreaterThan(0);
  const before = await amount();

  // Opening the barcode creates a pre-approval of its own, which shows up as cancelled at the end.
  await press('in-store barcode');
  await app.getByLabel('barcode', { exact: true }).waitFor();
  await press('Close button');

  await press('Pay in-store now with Google Pay');
  await terminal.waitFor();
  // Comes back without having held the phone to the terminal. A payment broken off like this must
  // not keep the next one from working.
  await panel.comeBack();
  await press('Pay in-store now with Google Pay');
  await terminal.click();
  await page.getByText(/Approved: order/).waitFor();
  await panel.comeBack();
  await sees('Order approved');
  await press('Close button');

  await expect.poll(amount).toBe(before - 90);
  const { preApprovals } = await service.inStore(consumer);
  // Newest first: the card's payment, then the barcode that was closed unused.
  expect(preApprovals.map(({ orderChannel, status }) => `${orderChannel} ${status}`)).toEqual([
    'POS_CARD USED',
    'POS CANCELLED',
  ]);
});
