/*
 * Tries out the shop tab in two long walks: one through the home, the search and a saved store,
 * the other through the map of nearby stores. Helpers in each test measure boxes on the screen or
 * list the requests sent, and polls repeat them until the app has caught up. Failures are queued
 * just before the action that is to meet them. Later steps lean on earlier ones, such as the
 * search text that is still there after going back.
 */
import { expect, test } from 'vitest';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

const site = 'https://www.tolvenar.example';

test('a consumer browses the home, searches, narrows the results and saves a store', async () => {
  const { phone, service } = await openPhone({
    device: 'androidOld',
    flags: 'search-bar-version',
  });
  const { app, page } = phone;
  const tiles = app.getByTestId('storeCard').filter({ visible: true });
  // Keeps the requests in which a value begins with "fash", so those for the home or for
  // favourites don't disturb the checks on the last one.
  const searches = async () =>
    (await service.requests()).map(({ path }) => path).filter((path) => path.includes('=fash'));
  const topOfSearchRow = async () =>
    Math.round((await app.getByTestId('searchRow').boundingBox())?.y ?? 0);
  // How far the controls reach over the first tile. Controls at 100 with a height of 40 and a tile
  // at 150 give -10, which means nothing is covered; NaN, for a missing box, fails the comparison
  // and the poll tries again.
  const coveredByChips = async () => {
    const chips = await app.getByTestId('listControls').boundingBox();
    const tile = await tiles.first().boundingBox();
    return chips && tile ? chips.y + chips.height - tile.y : Number.NaN;
  };

  // Queued before signing in, because the home asks for its categories as soon as it opens.
  await service.failNext('GET categories', 500);
  await signIn(page, 'au@example.com');
  await phone.press('Try again');
  await phone.sees('Introducing the Tolvenar Card');
  await phone.press('Close button');
  await phone.seesNo('Introducing the Tolvenar Card');
  await phone.sees(/^Now you can create lists/);
  // Measured after the introduction is closed; both scroll checks below count from this value.
  const atRest = await topOfSearchRow();
  await app.getByTestId('headerHeart').click();
  await phone.sees('Stores');
  await phone.press('Shop');
  await phone.seesNo(/^Now you can create lists/);

  await app.getByTestId('shopHome').hover();
  await page.mouse.wheel(0, 400);
  await expect.poll(topOfSearchRow).toBe(atRest - 70);
  // 400 down and 150 up leaves the list 250 from its top. The row thus returns because the
  // direction changed, not because the top was reached.
  await page.mouse.wheel(0, -150);
  await expect.poll(topOfSearchRow).toBe(atRest);

  await phone.press('Search brands, products, stores...');
  await phone.sees('Your recent searches will show up here');
  await phone.keys('fash');
  await phone.sees('All Fashion');
  await phone.sees('Fashion - Shoes');
  await page.keyboard.press('Enter');
  await phone.sees(/^\d+ results$/);
  await expect.poll(coveredByChips).toBeLessThanOrEqual(0);
  await tiles.first().hover();
  // Scrolls again in each round until a request for page 2 shows up. The \W* lets a closing
  // bracket stand between the name and the equals sign.
  await expect
    .poll(() => page.mouse.wheel(0, 2000).then(searches))
    .toContainEqual(expect.stringMatching(/page\W*=2/));
  await page.mouse.wheel(0, -300);
  await phone.press('Offers');
  // Waits for the filtered request to be the last one; the plain check after it can then read the
  // same request without polling.
  await expect.poll(async () => (await searches()).at(-1)).toMatch(/has_offer/);
  expect((await searches()).at(-1)).toMatch(/search_version/);

  await app.getByTestId('backRow').click();
  await expect.poll(() => app.getByRole('textbox').inputValue()).toBe('fash');
  await app.getByTestId('searchPanel').getByRole('button', { name: 'Minnow Sneakers' }).click();
  await phone.sees('1 Result');
  await tiles.getByRole('checkbox').last().click();
  await expect
    .poll(async () => (await service.favourites('au@example.com')).stores)
    .toContain('Minnow Sneakers');

  await app.getByTestId('backRow').click();
  await service.failNext('GET stores/search', 500);
  await app.getByRole('textbox').press('Enter');
  await phone.sees('Sorry, we had trouble with that search. Please try again');
  await phone.panel.back();
  await phone.press('Clear search');
  // The field was just cleared, so this text is the entry among the recent searches.
  await phone.press('fash');
  await phone.sees('All Fashion');
});

test('a consumer finds stores nearby on the map, elsewhere, and those of one store', async () => {
  const { phone, service } = await openPhone({
    device: 'android',
    flags: 'shop-directory-in-store',
  });
  const { app, page, panel } = phone;
  const map = app.getByTestId('map').last();
  const rows = app.getByTestId('locationRow').filter({ visible: true });
  // Decoded so that the brackets of the parameters can be written as they are: %5Bsearch_radius%5D
  // becomes [search_radius].
  const asked = async () =>
    (await service.requests())
      .map(({ path }) => decodeURIComponent(path))
      .filter((path) => path.includes('/locations'));

  await signIn(page, 'au@example.com');
  await app.getByTestId('closeFavoritesIntro').click();
  await app.getByRole('tab', { name: 'In-Store' }).first().click();
  await phone.sees(/^\d{2,} in-store locations nearby$/);
  // The whole list is compared, so the map must have got by with a single request so far.
  await expect.poll(() => asked()).toEqual([expect.stringContaining('[search_radius]=9.99')]);
  const area = await map.boundingBox();
  if (!area) throw new Error('There is no map.');
  // The list begins where the map ends, give or take less than half a pixel.
  expect((await rows.first().boundingBox())?.y).toBeCloseTo(area.y + area.height, 0);

  // The map follows the finger 140 to the right and 120 down, which brings land further north into
  // view. That is why the latitude searched must be the greater one, such as -33.80 against
  // -33.87.
  await phone.drag([area.x + 60, area.y + 60], [area.x + 200, area.y + 180]);
  await phone.press('Search this area');
  await phone.sees(/^\d+ in-store locations nearby$/);
  const [, elsewhere] = await asked();
  // Takes two latitudes from the second request: that of the area searched, then the consumer's
  // own. If the pattern doesn't match, both are undefined, Number makes NaN of them, and the
  // comparison fails.
  const [, latitude, own] =
    /by_user_location\[latitude]=([-\d.]+).*current_location\[latitude]=([-\d.]+)/.exec(
      elsewhere ?? '',
    ) ?? [];
  expect(Number(latitude)).toBeGreaterThan(Number(own));

  // Markers whose label ends in " locations" stand for several stores and are left out, since the
  // callout and the first row are to show one name.
  const marker = map
    .locator('[data-marker]:not([aria-label$=" locations"])')
    .filter({ visible: true })
    .first();
  const name = (await marker.getAttribute('aria-label')) ?? '';
  await marker.dispatchEvent('click');
  await app.getByTestId('callout').getByText(name).waitFor();
  await rows.first().getByText(name).waitFor();

  // The & in the name is written %26, as a bare one would end the parameter after "Otter ".
  await panel.follow(`${site}/en-AU/stores/10400/locations?storeName=Otter%20%26%20Pine`);
  await phone.sees(/^\d Otter & Pine in-store locations nearby$/);
  expect((await asked()).at(-1)).toContain('by_store[store_id]=10400');
  await phone.press('Close button');
  await phone.seesNo(/Otter & Pine in-store/);

  await panel.back();
  await app.getByRole('heading', { name: 'Fashion' }).waitFor();
  await panel.follow(`${site}/?inStore=true`);
  await rows.first().waitFor();
});
