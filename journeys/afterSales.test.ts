import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { type Opened, openPhone } from './openPhone';
import { choose, moveNextPayment, pick, returnByMail } from './orderOptions';
import { signIn } from './signIn';

type Phone = Opened['phone'];

const everyOption =
  'options-change-payment-date,refund-notify-pause-enabled,report-problem-button,orphaned-refunds';

async function openAfterSalesPanel({ page }: Phone) {
  await page.getByRole('tab', { name: 'Outside world' }).click();
  await page.getByRole('heading', { name: 'After-sales' }).click();
}

test('a consumer moves a payment, reports that the goods never came, and returns them when they do', async () => {
  const { phone, service } = await openPhone({ flags: `${everyOption},order-redesign-v1` });
  const { app } = phone;
  const email = 'returns@example.com';
  const orderId = `${(await service.accounts()).find((each) => each.email === email)?.id}006`;
  const due = dayjs((await service.dueDates(email, orderId))[1]);
  await signIn(phone.page, email);
  await phone.press('Orders');
  await app.getByText('Otter & Pine').filter({ visible: true }).first().click();

  const moved = await moveNextPayment(phone, due);
  expect((await service.dueDates(email, orderId))[1]).toBe(moved.format('YYYY-MM-DD'));

  await reportMissingGoods({ phone, service });

  await returnByMail({ phone, service }, orderId, moved);
});

/** From the order's screen and back to it: with photos, although the first upload fails. */
async function reportMissingGoods({ phone, service }: Opened) {
  const { app, page } = phone;
  async function addPhotos(...names: string[]) {
    await phone.press('Choose photos');
    const picker = page.getByRole('dialog', { name: 'Photos' });
    for (const name of names) await picker.getByLabel(name, { exact: true }).check();
    await picker.getByRole('button', { name: 'Add' }).click();
  }
  await choose(phone, 'I didn’t receive my order');
  await phone.press('Yes, I’ve contacted them');

  await addPhotos('Receipt', 'A byte over 5 MB', 'Just 5 MB');
  await phone.sees("Photos larger than 5 MB couldn't be attached.");
  await addPhotos('Cancellation');
  await app.getByRole('button', { name: 'You’ve added 3 photos', disabled: true }).waitFor();
  await phone.press('Remove Receipt 1');
  await phone.press('Next');

  const subject = 'The parcel never came, and the store does not answer. '.repeat(12);
  await phone.type('Describe the problem', subject);
  await service.failNext('POST consumers/orders/*/report-problem', 422);
  await phone.press('Submit');
  await phone.sees('We’re unable to process this request');
  await phone.press('Receipts');
  await phone.seesNo('We’re unable to process this request');
  await phone.press('Submit');
  await phone.sees('within 3 business days');
  await expect
    .poll(() => service.problemReports())
    .toMatchObject([
      {
        reason: 'ORDER_REFUND_RETURN',
        reasonDetail: 'NOT_RECEIVED_GOODS',
        subject,
        files: [{ name: 'five-mb.svg', size: 5_242_880 }, { name: 'cancellation.svg' }],
      },
    ]);
  await openAfterSalesPanel(phone);
  const photo = page.getByRole('img', { name: 'cancellation.svg' });
  await expect.poll(() => photo.evaluate((it: HTMLImageElement) => it.naturalWidth)).toBe(200);

  await phone.press('Done');
  await phone.seesNo('within 3 business days');
}

test('a consumer gives two stray refunds to their orders, and hears of a third', async () => {
  const { phone } = await openPhone({ flags: everyOption });
  const { app, page } = phone;
  const close = () => app.getByRole('button', { name: 'Close button' }).last().click();
  await signIn(page, 'stray-refunds@example.com');
  await phone.press('Orders');
  await phone.sees('$150.00');

  await phone.press('Match my refund');
  await pick(phone, 'Choose a refund', 'Otter & Pine - $30.00');
  await phone.press('Continue');
  await pick(phone, 'Choose an order', 'Otter & Pine - $100.00');
  await phone.press('Submit');
  await phone.sees('We’re going to finalise your refund from Otter & Pine.');
  await close();
  await phone.press('Orders');
  await phone.sees('$120.00');

  // The one that is left needs no picking, nor does its order.
  await phone.press('Match my refund');
  await phone.sees('Order total: $60.00');
  await phone.press('Submit');
  await phone.sees('your refund from Velo North');
  await close();
  await phone.press('Orders');
  await phone.sees('$107.50');
  await phone.seesNo('Match my refund');

  await openAfterSalesPanel(phone);
  await page.getByLabel('Refunding shop').selectOption('Lumen Home');
  await page.getByRole('button', { name: 'Refund without an order' }).click();
  await phone.sees('Refund amount: $20.00');
  await phone.press('Continue');
  await phone.sees('The amount will go back to your preferred payment method');
});
