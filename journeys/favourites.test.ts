/*
 * Saves, plans with and deletes favourites in two journeys of the same consumer. Presses go
 * through the phone, while `saved` asks the service, so what is drawn and what is stored are
 * checked apart. `service` also sets a limit or makes a coming request fail, to see how the app
 * recovers. Within a journey each step needs the selection and lists left by the one before.
 */
import { expect, test } from 'vitest';
import { type Options, openPhone } from './openPhone';
import { signIn } from './signIn';

const email = 'regular@example.com';

async function signedIn(options: Options) {
  const { phone, service } = await openPhone(options);
  await signIn(phone.page, email);
  return {
    phone,
    service,
    follow: (path: string) => phone.panel.follow(`https://www.tolvenar.example/en-AU/${path}`),
    // Hidden tiles are left out, as `first()` and `count()` would include them. The locator
    // searches again at each use, so it follows the list as it changes.
    tiles: (kind: 'productCard' | 'storeCard') =>
      phone.app.getByTestId(kind).filter({ visible: true }),
    saved: () => service.favourites(email),
  };
}

test('a product gets a list of its own, which is renamed and deleted; a store is dropped', async () => {
  const { phone, service, follow, tiles, saved } = await signedIn({
    flags: 'product-listing-category-mob',
  });
  const { app } = phone;
  // Kept as the measure for later: the lists must return to exactly this once the new one is
  // deleted.
  const before = await saved();

  await follow('categories/shoes');
  await tiles('productCard').first().getByRole('checkbox').click();
  await phone.press('Add to list');
  await phone.sees('Camping trip');
  await phone.press('Create list');
  // Its keyboard moves the sheet: a press that comes before would miss the button.
  await app.locator('input:focus').waitFor();
  await phone.press('Anniversary');
  await phone.press('Create list');
  await phone.press('Shop favourites');
  await app.getByRole('heading', { name: 'Anniversary' }).waitFor();
  // Compares all lists, not just the new one, so a product that landed in another list would fail
  // here too. It polls because the service may learn of the change after the screen has moved on.
  await expect
    .poll(async () => (await saved()).lists)
    .toEqual({ ...before.lists, Anniversary: [expect.stringMatching(/^product-/)] });

  await phone.press(/^Plan a budget for/);
  const heart = tiles('productCard').getByRole('checkbox');
  // The list starts with one product, so the first press removes it, the second adds it and the
  // third removes it again. It ends empty, which makes the press under the limit an attempt to
  // add.
  for (const count of [0, 1, 0]) {
    await heart.click();
    await expect.poll(async () => (await saved()).lists.Anniversary).toHaveLength(count);
  }

  await service.setFavouritesLimit(true);
  await heart.click();
  await phone.sees('You have reached the maximum number of favourites.');
  // `and` narrows the same heart to its unchecked state: the refused product must not stay marked.
  await heart.and(app.getByRole('checkbox', { checked: false })).waitFor();
  await service.setFavouritesLimit(false);
  await heart.click();
  await expect.poll(async () => (await saved()).lists.Anniversary).toHaveLength(1);
  // The heart has to be checked by now, so that the next press sends a DELETE. The failure is
  // arranged before that press, and the heart must end up checked again.
  await service.failNext('DELETE favorite/v1/collection/*/favorite', 500);
  await heart.click();
  await phone.sees(/^It seems you might not be able to favourite/);
  await heart.and(app.getByRole('checkbox', { checked: true })).waitFor();

  await phone.press('Manage list');
  await phone.press('Edit');
  await phone.type('List name', 'Shoes');
  await phone.press('Save');
  await app.getByRole('heading', { name: 'Shoes' }).last().waitFor();
  await phone.seesNo('Edit list name');
  await phone.press('Manage list');
  await phone.press('Delete');
  await phone.sees('Delete "Shoes"?');
  await phone.press('Delete list');
  const row = app.getByRole('button', { name: /^Camping trip, 2 items/ });
  // Hovering waits until the row is still and nothing covers it. `boundingBox` doesn't wait for
  // that, and the drag below needs the final position.
  await row.hover();
  await expect.poll(() => saved()).toEqual(before);

  // `boundingBox` gives null for a row that isn't visible; the test then fails here instead of
  // dragging from nowhere.
  const { x, y, width } = (await row.boundingBox()) ?? expect.unreachable();
  // Runs leftwards inside the row: one at x 16 with a width of 358 is dragged from 334 to 96. The
  // stores tab is then the selected one.
  await phone.drag([x + width - 40, y + 20], [x + 80, y + 20]);
  await app.getByRole('tab', { name: 'Stores', selected: true }).waitFor();
  const newest = tiles('storeCard').first();
  // The service keeps the newest store last, the screen shows it first.
  await expect.poll(() => newest.textContent()).toContain(before.stores.at(-1));
  await newest.getByRole('checkbox', { checked: true }).click();
  await newest.getByRole('checkbox', { checked: false }).waitFor();
  // Only the last store may be gone: of a, b and c, a and b remain in their order.
  await expect.poll(async () => (await saved()).stores).toEqual(before.stores.slice(0, -1));

  await follow(`favorites/stores/offers/${await service.someOffer('AU')}`);
  await phone.press('Close button');
  await expect.poll(() => tiles('storeCard').count()).toBe(5);
});

test('a budget is planned for two presents', async () => {
  const { phone, service, follow, tiles } = await signedIn({ device: 'android' });
  const { app, panel } = phone;
  // These two names differ only in their first letter. `exact` makes the case count; without it
  // each locator would match both buttons.
  const planBudget = app.getByRole('button', { name: 'Plan budget', exact: true });
  const startBudgeting = app.getByRole('button', { name: 'plan budget', exact: true });

  await follow('favorites');
  await phone.press(/^Birthday, 5 items/);
  await startBudgeting.click();
  // Together $25.00, which the schedule splits into four payments of $6.25.
  for (const price of ['$19.99', '$5.01']) {
    await tiles('productCard').filter({ hasText: price }).getByRole('checkbox').click();
  }
  await phone.sees('2 items selected');
  // Until the bar has risen, Android's own buttons lie over it.
  await expect.poll(async () => (await planBudget.boundingBox())?.y).toBeLessThan(860);
  await planBudget.click();
  await phone.sees('Possible payment schedule');
  await expect.poll(() => app.getByText('$6.25').count()).toBe(4);
  await panel.back();
  await phone.seesNo('Total list amount');

  await tiles('productCard').filter({ hasText: '€24.00' }).getByRole('checkbox').click();
  await planBudget.click();
  await phone.sees('May not reflect regional differences in currency');
  await panel.back();
  await phone.seesNo('Total list amount');
  // The first step back left the schedule, this one leaves the selection, and the button that
  // starts it returns.
  await panel.back();
  await startBudgeting.waitFor();

  // This pattern ends at the list itself, unlike the one for a single favourite. As the deletion
  // fails, the list must still open with its five items afterwards.
  await service.failNext('DELETE favorite/v1/collection/*', 500);
  await phone.press('Manage list');
  await phone.press('Delete');
  await phone.press('Delete list');
  await phone.seesNo('Delete list');
  await phone.sees("It seems like you're not able to delete this wishlist at this time.");
  await panel.back();
  await phone.press(/^Birthday, 5 items/);

  // A link leads away in the middle of it: the tab bar comes back.
  await startBudgeting.click();
  await phone.sees('0 items selected');
  // Waits until the risen bar is still and uncovered, so that the link arrives while it is fully
  // shown.
  await planBudget.hover();
  await follow('payment-schedule');
  await phone.press('Profile');
  await app.getByRole('tab', { name: 'Profile', selected: true }).waitFor();
});
