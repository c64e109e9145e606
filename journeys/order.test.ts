/*
 * Opens orders by links from outside the app. One journey looks through an order's pages, copies
 * the store's address, and comes back after the service has been paid to find nothing owed. The
 * other runs once for each of two flag settings and opens an order without a connection, which has
 * to appear when the connection returns. Both sign in first, as an order is shown to its own
 * consumer.
 */
import { expect, test } from 'vitest';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

const site = 'https://www.tolvenar.example/en-AU/order/';

test('a link opens an order: what is owed of it, how to reach the store, and that a payment ends it', async () => {
  const { phone, service } = await openPhone({ flags: 'order-redesign-v1' });
  const { app, page, panel } = phone;
  const payButton = app.getByRole('button', { name: 'Make a payment' });

  /** Draws the pages under the order's amounts to one side. */
  async function drag(distance: number) {
    const pages = await app.getByTestId('orderPages').boundingBox();
    if (!pages) throw new Error('The order has no pages.');
    // Starts half the distance to one side of the middle and ends as far on the other, 20 pixels
    // below the top. With -250 it goes from 125 pixels right of the middle to 125 left.
    const [middle, y] = [pages.x + pages.width / 2, pages.y + 20];
    await phone.drag([middle - distance / 2, y], [middle + distance / 2, y]);
  }

  await signIn(page, 'regular@example.com');
  await panel.follow(`${site}100016013`);
  await phone.sees('ONLINE # 100016013');
  await app.getByRole('button', { name: /^Third payment/, expanded: false }).click();
  await phone.sees(/Payment +••1234/);
  await payButton.waitFor();

  await drag(-250);
  // The button belongs to the page that was drawn away, and must be gone from the document and not
  // just out of view.
  await payButton.waitFor({ state: 'detached' });
  // Pressed by keyboard, since the next steps check where the focus goes once the sheet is open.
  await app.getByRole('button', { name: 'hello@velo-north.example' }).press('Enter');
  await phone.sees('Copy email to clipboard');
  await page.keyboard.press('Tab'); // to the sheet, not to what it covers
  await app.locator('[aria-label="Dismiss"]:focus').waitFor();
  await phone.press('Copy email to clipboard');
  await phone.seesNo('Copy email to clipboard');
  await expect.poll(() => panel.world((phone) => phone.clipboard.copied.get())).toMatch(/^hello@/);
  await drag(250); // not from the edge, where a swipe leads back
  await payButton.waitFor();

  await service.pay('100016013');
  // The payment was made at the service, behind the app's back. Launching with the same link must
  // show the order as it is now, not as it was first loaded.
  await panel.world((phone, url) => phone.dynamicLinks.launchWith(url), `${site}100016013`);
  await app.getByRole('button', { name: /^Final payment.*Paid$/ }).waitFor();
  await phone.sees('$0.00');
  await expect.poll(() => payButton.count()).toBe(0);

  await panel.follow(`${site}100001011`); // somebody else's
  // An order that isn't this consumer's is not shown: the link ends at the list of payments
  // instead.
  await phone.sees('Upcoming payments');
});

test.each(['shipped', 'order-redesign-v1'])(
  'an order that is opened without a connection shows once there is one, with %s',
  async (flags) => {
    const { phone } = await openPhone({ flags });
    await signIn(phone.page, 'regular@example.com');
    await phone.panel.offline();
    await phone.panel.follow(`${site}100016013`);
    await phone.sees('Try again');
    // "Try again" is never pressed: the order has to load by itself once there is a connection.
    await phone.panel.online();
    await phone.sees('First payment');
  },
);
