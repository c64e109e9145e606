/*
 * Steps for the menu of an order that is open on the phone. `choose` opens an entry of that menu
 * and `pick` answers a field with one of its radios; the two longer steps are built on both. Those
 * take the day on which the payment is due now, and wait until the phone shows the outcome.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { expect } from 'vitest';
import type { Opened } from './openPhone';

type Phone = Opened['phone'];

export async function choose(phone: Phone, option: string) {
  await phone.press('Order options');
  await phone.press(option);
}

export async function pick(phone: Phone, field: string | RegExp, row: string | RegExp) {
  await phone.app.getByRole('button', { name: field }).last().click();
  await phone.app.getByRole('radio', { name: row }).click();
  // Until the radios are gone, a second `pick` could still find a row of the first.
  await phone.app.getByRole('radiogroup').waitFor({ state: 'detached' });
}

/** From the order's screen: by a week. Gives the day on which it is due now. */
export async function moveNextPayment(phone: Phone, due: Dayjs) {
  await choose(phone, 'Change next payment date');
  const moved = due.add(7, 'day');
  // The field is named by the day three days after `due`, the row by the day seven after it. With
  // `due` on Monday 3, this opens 'Thursday, 6' and picks 'Monday, 10'.
  await pick(phone, due.add(3, 'day').format('dddd, D'), moved.format('dddd, D'));
  await phone.press('Confirm date');
  await phone.sees('Your next payment has been rescheduled');
  return moved;
}

/** From the order's screen and back to it. That puts the next payment off by two weeks. */
export async function returnByMail({ phone, service }: Opened, orderId: string, due: Dayjs) {
  await choose(phone, 'Returning an order');
  await phone.press('By mail');
  await phone.press('Tell us about your return');
  await phone.sees(`Order #: ${orderId}`);
  await pick(phone, 'Have you sent your items?', 'Yes');
  await phone.app.getByPlaceholder('DD').click();
  await phone.keys(dayjs().format('DDMMYYYY'));
  await pick(phone, 'Why are you returning it?', 'Faulty or damaged');
  await phone.press('Submit');
  const pushed = due.add(14, 'day');
  await phone.sees(`is now due on ${pushed.format('MMMM DD, YYYY')}`);
  expect(await service.returnNotices()).toMatchObject([
    { orderId, returnDate: dayjs().format('YYYY-MM-DD'), returnReason: 'PRODUCT_WAS_FAULTY' },
  ]);
  await phone.press('Back to order');
  await phone.sees(pushed.format('DD MMMM YYYY'));
}
