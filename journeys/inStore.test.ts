/*
 * Journeys in which a consumer pays at a till, with a barcode that the till scans or by scanning
 * the till's own code, and one in which a failed identity check first stands in the way.
 * openInStoreTab brings a consumer past the introduction to the amount that can be spent. The
 * till's part is played through the service or by a button outside the app. Afterwards the
 * pre-approvals, orders or requests kept by the service are compared with what the phone has
 * shown.
 */
import { expect, test } from 'vitest';
import { type Opened, openPhone } from './openPhone';
import { logIn, signIn } from './signIn';

const consumer = 'regular@example.com';

type Phone = Opened['phone'];

/** By its role: the shops' tiles say "In-Store" too. */
const openTab = ({ app }: Phone, name: string) => app.getByRole('tab', { name }).last().click();

async function openInStoreTab(device: 'iphone' | 'android') {
  const { phone, service } = await openPhone({ device, contactless: 'no' });
  await signIn(phone.page, consumer);
  await openTab(phone, 'In-Store');
  await phone.sees('Create your code');
  await phone.press('Next');
  await phone.press('Got it');
  await phone.sees('Spend any amount In-Store up to');
  // Drops the currency sign: "$500.00" becomes 500. While the element has no text the result is
  // NaN or 0, so callers poll when they expect a change.
  const amount = async () =>
    Number((await phone.app.getByTestId('amountToSpend').textContent())?.slice(1));
  return { phone, service, amount };
}

test('a consumer is refused at one till, pays with a barcode at the next, and finds the order', async () => {
  const { phone, service, amount } = await openInStoreTab('iphone');
  const { press, sees, seesNo, panel } = phone;
  const before = await amount();

  await press('Create a barcode');
  // A new barcode counts down from fifteen minutes: it shows 15:00, or 14:59 a moment later.
  await sees(/Expires in 1[45]:/);
  await service.scanBarcode({ consumer, refusal: 'CARD_NOT_ENABLED', cardBrand: 'AMEX' });
  await sees('This merchant does not accept American Express');
  await press('OK');
  // The refused barcode must be gone, so that the next press creates another one.
  await seesNo(/Expires in/);

  await press('Create a barcode');
  await press(/Expires in/);
  await phone.app.getByRole('button', { name: 'Close button' }).waitFor();
  // The barcode's number is read by way of the clipboard: the magic tap makes the app copy it. It
  // is fetched while the barcode is open, and the till is given it below.
  await panel.world(({ accessibility }) => accessibility.magicTap.send());
  const code = (await panel.world(({ clipboard }) => clipboard.copied.get())) as string;
  expect(code).toMatch(/^\d{16}$/);
  await press('Close button');

  const { orderId } = await service.scanBarcode({ consumer, code });
  await sees('Your purchase with Otter & Pine for $120.00 is confirmed and the first payment');
  await expect.poll(() => panel.world(({ vibration }) => vibration.count.get())).toBe(2);
  await press('View Order');
  await sees(`IN-STORE # ${orderId}`);

  await phone.swipeBack();
  await openTab(phone, 'In-Store');
  // Of the $120.00 the first $30.00 are paid at once. The remaining $90.00 are owed and come off
  // the amount to spend.
  await expect.poll(amount).toBe(before - 90);
  const { preApprovals } = await service.inStore(consumer);
  // Newest first: the barcode that paid, then the one that was refused.
  expect(preApprovals.map(({ status }) => status)).toEqual(['USED', 'CANCELLED']);
});

test('a consumer scans a till’s code, thinks better of it, and pays with the next', async () => {
  const { phone, service } = await openInStoreTab('android');
  const { press, sees, page, panel } = phone;
  const states = async () => (await service.inStore(consumer)).qrOrders.map(({ state }) => state);
  // The button is outside the app's frame. It holds the till's code before the phone's camera.
  const holdUpCode = () => page.getByRole('button', { name: 'The till’s code' }).click();

  await press('Or scan a QR code');
  await press('Scan QR Code');
  // exact, because a name given as a string also matches longer names that contain it, such as
  // "Don't allow".
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await holdUpCode();
  await sees('Payment request from');
  await panel.back();
  // Scanning has already made an order at the service, and leaving the request with the back key
  // must withdraw it.
  await expect.poll(states).toEqual(['withdrawn']);

  await press('Scan QR Code');
  await holdUpCode();
  await sees('$30.00');
  await press('Approve');
  await sees('Your purchase with Otter & Pine for $120.00 is confirmed');
  await expect.poll(() => states()).toEqual(['paid', 'withdrawn']);
  // A path with /qr/acquire in it gives "acquire". A path without such a part gives an empty list,
  // which flatMap drops, so just the steps remain, in order.
  const steps = (await service.requests()).flatMap(
    ({ path }) => /\/qr\/(\w+)/.exec(path)?.[1] ?? [],
  );
  expect(steps).toEqual(['acquire', 'cancel', 'acquire', 'authorise']);
});

test('a consumer whose identity check has failed reads so in the tab, and pays once verified', async () => {
  const { phone, service } = await openPhone({ device: 'android', contactless: 'no' });
  const { press, sees, seesNo } = phone;
  await service.setIdentity(consumer, 'failed');
  await logIn(phone.page, consumer);
  await press("I'll do this later");

  await openTab(phone, 'In-Store');
  await sees('We were unable to verify your identity.');
  await seesNo('Submit a photo of your ID');

  await service.setIdentity(consumer, 'verified');
  // The consumer leaves the tab and comes back, and it is then that the new state has to show.
  await openTab(phone, 'Orders');
  await openTab(phone, 'In-Store');
  await press('Next');
  await press('Got it');
  await sees('Spend any amount In-Store up to');
});
