/*
 * Checks that the list of orders catches up with a payment made outside the phone, on the older
 * screens and on the redesigned ones. `payNext` pays through the service and presses Orders, so
 * the phone has to fetch the new amounts. `scrollThrough` then goes down the paid orders until the
 * list holds all that are expected.
 */
import { expect, test } from 'vitest';
import { type Opened, openPhone } from './openPhone';
import { signIn } from './signIn';

/** Somewhere else the consumer pays the next instalment of the order. */
async function payNext({ phone, service }: Opened, orderId: string) {
  await service.pay(orderId);
  await phone.press('Orders');
}

/** Scrolls down until the list has so many orders that are paid off. */
const scrollThrough = ({ phone }: Opened, paid: number) =>
  expect
    .poll(async () => {
      // The wheel turns what lies under the pointer, so the pointer comes first. Each poll scrolls
      // once more and counts again.
      await phone.page.mouse.move(500, 500);
      await phone.page.mouse.wheel(0, 2000);
      return phone.app.getByRole('link', { name: /Paid/ }).count();
    })
    .toBe(paid);

test('a consumer sees that a payment counts, and finds the oldest order', async () => {
  const opened = await openPhone();
  const { phone } = opened;
  await signIn(phone.page, 'regular@example.com');
  await phone.press('Orders');
  await phone.sees('$125.00');
  await phone.sees('Velo North');

  // Offline before the payment, so the old list has to stay. Back online, $125.00 less the
  // instalment of $20.00 gives $105.00.
  await phone.panel.offline();
  await payNext(opened, '100016013');
  await phone.sees('Velo North');
  await phone.panel.online();
  await phone.sees('$105.00');
  await phone.seesNo('Velo North');

  await phone.press('HISTORY');
  await scrollThrough(opened, 13);
  await phone.app.getByRole('link', { name: /# 100016001/ }).press('Enter');
  await phone.sees('First payment');
  await phone.swipeBack();
  // Swiping back must not fall back to another tab.
  await phone.app.getByRole('tab', { name: 'HISTORY', selected: true }).waitFor();
});

test('in the redesign, too, a payment counts and the oldest order is found', async () => {
  const opened = await openPhone({ flags: 'order-redesign-v1' });
  const { phone } = opened;
  await signIn(phone.page, 'regular@example.com');
  await phone.panel.offline();
  await phone.press('Orders');
  await phone.sees('Try again');
  await phone.panel.online();
  await phone.sees('Pay $20.00');
  await phone.sees('$125.00');
  await phone.sees('$875.00');
  await payNext(opened, '100016013');
  await phone.sees('$105.00');
  await phone.seesNo('Pay $20.00');

  await phone.press('All orders');
  await phone.press('See all');
  await phone.sees('Completed orders');
  await scrollThrough(opened, 13);
});
