/*
 * Follows in-store payments when replies fail, the phone is locked, or a session or a PIN change
 * is broken off. openWithCard prepares most of these cases: it puts a card in the wallet, signs in
 * and opens the card's tab. The barcode test opens its own phone instead, as it needs one without
 * contactless payment. Service and phone are then steered separately, so that a purchase or a
 * revoked login can happen while the app isn't looking.
 */
import { expect, test } from 'vitest';
import { openCardTab } from './inStoreCardSteps';
import { type Opened, type Options, openPhone } from './openPhone';
import { signIn } from './signIn';

const consumer = 'regular@example.com';
type Phone = Opened['phone'];

/**
 * The caller's options are spread last and win over the defaults, so { device: 'iphone' } still
 * gets the country AU. The card is held before signing in, and nothing is put in the wallet if the
 * service has none ready.
 */
async function openWithCard(options: Options = {}) {
  const { phone, service } = await openPhone({ device: 'android', country: 'AU', ...options });
  await phone.panel.world(
    ({ cardWallet }, card) => card && cardWallet.hold(card),
    await service.readyPosCard(consumer),
  );
  await signIn(phone.page, consumer);
  await openCardTab(phone);
  return { phone, service };
}
const closeToolTip = 'When you’re ready to pay in-store';
const pay = 'Pay in-store now with Google Pay';

test('a consumer who changes the card while the line is bad pays with the one on the screen', async () => {
  const { phone, service } = await openWithCard();
  const { page, panel, press, sees } = phone;
  await press(closeToolTip);
  await press(pay);
  const terminal = page.getByRole('button', { name: 'Hold to the terminal' });
  await terminal.waitFor();
  // Leaves the terminal without a payment, which gives the app something to cancel.
  await panel.comeBack();

  // The cancelling fails from here on its first try, and the card is changed all the same. The
  // payment must still go out with the card ending in 3456.
  await service.replyNext('POST consumers/pre-approvals/*/cancelled', { status: 503 });
  await press(/1234/);
  await press(/3456/);
  await press('Continue');
  await sees(/3456/);
  await press(pay);
  await terminal.click();
  await page.getByText(/Approved: order/).waitFor();
  const [message] = await service.takePushMessages(consumer);
  // Without a message or payload the fallback parses to an empty object, orderPayment is
  // undefined, and the comparison fails as a plain mismatch instead of an error in JSON.parse.
  expect(JSON.parse(message?.payload ?? '{}').orderPayment).toMatchObject({ brand: 'AMEX' });
});

test('a phone that was locked at the till learns of the purchase by itself', async () => {
  const { phone, service } = await openPhone({ device: 'android', contactless: 'no' });
  const { app, page, panel, press, sees, seesNo } = phone;
  await signIn(page, consumer);
  await app.getByRole('tab', { name: 'In-Store' }).last().click();
  await sees('Create your code');
  await press('Next');
  await sees('Take it home today');
  await press('Got it');
  await press('Create a barcode');
  await sees(/Expires in/);
  // The app is left before the scan, so the purchase happens while it is away. The messages are
  // taken below and dropped, which leaves the reopening of the app as the step that makes the
  // barcode go.
  await panel.world(({ appState }) => appState.leaveApp());
  await service.scanBarcode({ consumer });
  await service.takePushMessages(consumer);
  await panel.world(({ appState }) => appState.openApp());
  await seesNo(/Expires in/);
  await expect.poll(() => app.getByTestId('amountToSpend').textContent()).toMatch(/^\$\d/);
});

test('a session that ends with a press on the card’s tab ends on the launch screen', async () => {
  const { phone, service } = await openWithCard();
  const { app, page, panel, sees } = phone;
  await sees(pay);
  await app.getByRole('tab', { name: 'Shop' }).last().click();
  await service.revoke(consumer);
  await panel.forward(16);
  await openCardTab(phone);
  await sees('Create New Account');
  await page.waitForTimeout(2000); // a jump back came after the sign-out
  // Looks a second time, because the first look would pass even if the app jumped back a moment
  // later.
  await sees('Create New Account');
});

// Each row gives the words for the title, the device, and the way to leave. The callback gets the
// phone only when the test runs, as none is open while the table is built.
test.each([
  ['the arrow', 'android', ({ app }: Phone) => app.getByLabel('Back button').last().click()],
  [
    'the key, which first closes the keyboard',
    'android',
    ({ panel }: Phone) => panel.back().then(panel.back),
  ],
  ['a swipe', 'iphone', ({ swipeBack }: Phone) => swipeBack()],
] as const)('who thinks better of a new PIN comes back by %s', async (_, device, leave) => {
  const { phone } = await openWithCard({
    device,
    flags: 'use-native-card-pin-flow,enable-change-pin',
  });
  const { press, sees } = phone;
  await press(closeToolTip);
  await press('How it works');
  await press(/^How to set or update/);
  await press('Set or update your card PIN');
  await sees('Choose a 4-digit PIN');
  await leave(phone);
  await phone.seesNo('Choose a 4-digit PIN');
  // Leaving must lead back to the questions the PIN screen was opened from.
  await sees('Common questions');
});
