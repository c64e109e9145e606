/*
 * Opens shop categories by link and works through their lists, offers and hearts. openShop signs a
 * consumer in under the given flags and returns the locators and helpers both tests share, with
 * follow building each link from the common address. The first test checks paging, the sliding
 * controls, sorting and the pages an offer opens; the second checks that hearts are still set
 * after a new start.
 */
import { expect, test } from 'vitest';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

const categories = 'https://www.tolvenar.example/en-AU/categories/';

async function openShop(flags: string) {
  const { phone, service } = await openPhone({ flags });
  await signIn(phone.page, 'au@example.com');
  return {
    phone,
    service,
    tiles: phone.app.getByTestId('storeCard').filter({ visible: true }),
    follow: (slug: string) => phone.panel.follow(categories + slug),
    // The callback's phone is the one panel.world hands in and hides the outer name; it isn't the
    // object returned here.
    lastOpened: () => phone.panel.world((phone) => phone.links.shown.get()),
  };
}

test('a link opens a category: its shops page by page, those with an offer, and an offer’s shop', async () => {
  const { phone, service, tiles, follow, lastOpened } = await openShop('shop-directory-in-store');
  const { app, page, panel } = phone;
  // NaN stands for an element without a box. It equals no expected number, so a poll goes on until
  // the element is drawn.
  const topOf = async (testID: string) =>
    (await app.getByTestId(testID).last().boundingBox())?.y ?? Number.NaN;
  // The distance from the top of the controls to the top of the grid: with the controls at 160 and
  // the grid at 200 it is 40, and 0 when both tops meet.
  const hiddenOfChips = async () =>
    Math.round((await topOf('storeGrid')) - (await topOf('listControls')));

  await service.failNext('GET categories/shoes/stores', 500);
  await follow('shoes');
  await phone.sees("Sorry, we couldn't process your request");
  await phone.press('Try again');
  await phone.sees('In-Store Map');

  // Wheel events go to whatever lies under the mouse, so it is put on the list before scrolling.
  await tiles.first().hover();
  const brokenPicture = app.getByTestId('storeGrid').getByTestId('missingPicture');
  // Each round of the poll scrolls 900 pixels further, which loads page after page until the
  // picture turns up.
  await expect.poll(() => page.mouse.wheel(0, 900).then(() => brokenPicture.count())).toBe(1); // on the third page
  await expect.poll(hiddenOfChips).toBe(40);
  await page.mouse.wheel(0, -300);
  await expect.poll(hiddenOfChips).toBe(0);

  await phone.press('Offers');
  await phone.press('Sort by: Relevance');
  await phone.press('Newest');
  await phone.sees('Sort by: Newest');
  const lists = async () =>
    (await service.requests()).filter(({ path }) => path.includes('/shoes/stores'));
  // Looks at the latest request alone, since the earlier ones lack one choice or both. The $ wants
  // has_offer=true at the very end.
  await expect
    .poll(async () => (await lists()).at(-1)?.path)
    .toMatch(/sort_by=newest&has_offer=true$/);

  await app.getByRole('button', { name: 'Up to 40% off' }).first().click(); // it has no text
  await expect.poll(lastOpened).toMatch(/^https:\/\/www\..+\.example\/.+/);
  await panel.comeBack();
  await app.getByRole('button', { name: '20% off' }).first().click();
  await phone.sees('Take 20% off everything new this season.');
  await phone.sees(/^Full-priced items only/);
  await app.getByRole('button', { name: 'Shop now', exact: true }).click();
  // This address must end at the host's slash, whereas the offer opened before had to have
  // something after it.
  await expect.poll(lastOpened).toMatch(/^https:\/\/www\..+\.example\/$/);
});

test('hearts of a shop and a product outlast a new start, and a banner leads to another category', async () => {
  const { phone, tiles, follow } = await openShop('product-listing-category-mob');
  const { app, panel } = phone;
  const products = app.getByTestId('productCard').filter({ visible: true });

  await follow('women');
  await phone.sees('Top Products');
  await products.first().getByRole('checkbox').click();
  await phone.sees('Favourite product added');
  await phone.sees('Add to list');
  await tiles.first().getByRole('checkbox').click();
  await phone.sees('Favourite store added');

  // Starts the app by the link itself. The toast that is gone afterwards shows that the old screen
  // was left, so the checked hearts below come from what was kept.
  await panel.world((phone, url) => phone.dynamicLinks.launchWith(url), `${categories}women`);
  await phone.seesNo('Favourite store added');
  await products.first().getByRole('checkbox', { checked: true }).waitFor();
  await tiles.first().getByRole('checkbox', { checked: true }).waitFor();

  await phone.press('Bags to go with everything');
  await app.getByRole('heading', { name: /^Bags/ }).waitFor();
  await tiles.first().waitFor();
  await follow('shoes');
  await app.getByRole('heading', { name: 'Shoes' }).waitFor();
});
