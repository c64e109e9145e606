/*
 * Journeys through a store's website that is shown in a frame inside the app. openStore signs in,
 * follows a link to a category and opens the store's tile, then returns helpers for both sides:
 * the site within the frame, and the heart that the app draws around it. The tests move about by
 * the site's links and check that the surroundings keep up: the heart belongs to the page in view,
 * the address to the page that has loaded, and back leads through the site's pages before it leads
 * out. Slow or failing loads are ordered beforehand through panel.world.
 */
import { expect, test } from 'vitest';
import { openPhone } from './openPhone';
import { signIn } from './signIn';

const email = 'new.au@example.com';

async function openStore(name: string, category: string, device?: 'android') {
  const flags = 'in-app-browser,shop-favorites-in-app-browser';
  // device is left out altogether when there is none. Passed on as undefined it would end up in
  // the page's query as the text "undefined", because openPhone spreads the options into
  // URLSearchParams.
  const { phone, service } = await openPhone({ flags, ...(device && { device }) });
  await signIn(phone.page, email);
  await phone.panel.follow(`https://www.tolvenar.example/en-AU/categories/${category}`);
  const tile = phone.app.getByTestId('storeGrid').getByRole('button', { name }).first();
  await tile.click();
  // A frame locator is looked up again for each action, so it stays usable when the frame loads
  // another page.
  const site = phone.app.frameLocator('iframe');
  const heart = phone.app.getByRole('checkbox', { name: 'Favourites' }).last();
  return {
    phone,
    service,
    site,
    tile,
    heart,
    /** Not with the mouse, which misses in a phone that slides or is scaled. */
    follow: (link: string) => site.getByRole('link', { name: link }).dispatchEvent('click'),
    shows: (heading: string | RegExp) => site.getByRole('heading', { name: heading }).waitFor(),
    // isChecked answers at once, and the heart may change a little later than the page, hence the
    // poll.
    heartIs: (isFull: boolean) => expect.poll(() => heart.isChecked()).toBe(isFull),
  };
}

test('a store’s site opens in the app; the store and a product are saved, the menu acts on the store', async () => {
  const { phone, service, follow, heart, shows, heartIs } = await openStore(
    'Otter & Pine',
    'camping',
  );
  const { app, panel } = phone;
  await shows('New this season');
  // Anchored at both ends: the text must be the bare host, without scheme or "www".
  await phone.sees(/^otter-pine\.example$/);
  await app.getByTestId('secureLock').waitFor();
  await phone.sees('Tap the heart on any product');

  await heart.click();
  await phone.sees('Favourite store added');
  await phone.seesNo('Tap the heart on any product');
  await expect.poll(async () => (await service.favourites(email)).stores).toEqual(['Otter & Pine']);

  await follow('Starter set');
  await shows('Starter set');
  // The store has just been saved, yet the heart is empty: on a product's page it stands for the
  // product.
  await heartIs(false);
  await heart.click();
  await expect.poll(async () => (await service.favourites(email)).lists.default).toHaveLength(1);
  await phone.sees('Favourite product added');
  await phone.press('Add to list');
  await phone.sees('Choose list');
  await phone.press('Close button');
  await phone.seesNo('Choose list');

  // From here on the service refuses another favourite, so the heart pressed for Dune has to
  // become empty again.
  await service.setFavouritesLimit(true);
  await follow('Dune');
  await shows('Dune');
  await heart.click();
  // Takes the status of the latest POST, or 0 while there is none or it has no answer yet, and
  // waits for a refusal. Without this wait the check of the heart below could pass before the
  // refusal has arrived.
  await expect
    .poll(
      async () =>
        (await service.requests()).filter(({ method }) => method === 'POST').at(-1)?.status ?? 0,
    )
    .toBeGreaterThanOrEqual(400);
  await heartIs(false);
  // Going back must bring each page's own state: full for the saved product, then full for the
  // saved store.
  await phone.press('Previous page');
  await shows('Starter set');
  await heartIs(true);
  await phone.press('Previous page');
  await shows('New this season');
  await heartIs(true);

  await phone.press('Menu button');
  await phone.press('Share');
  await phone.page.getByRole('button', { name: 'Send' }).click();
  // The store's full address is shared, whereas the app shows just its host.
  await expect
    .poll(() => panel.world((phone) => phone.share.sent.get()))
    .toMatchObject([{ url: 'https://www.otter-pine.example/' }]);

  // Must be set before the link is followed. It holds for one load, which is why the refresh below
  // succeeds.
  await panel.world((phone) => phone.webView.nextLoad.set('fails'));
  await follow('Offers');
  await phone.sees('Error loading page');
  await phone.press('Menu button');
  await phone.press('Refresh page');
  await shows('Offers');

  // This link leads out of the site: the app answers it with its own Orders tab.
  await follow('See your instalments in the app');
  await app.getByRole('tab', { name: 'Orders', selected: true }).waitFor();
});

test('while an iPhone loads a page, no address stands over the one before', async () => {
  const { phone, follow, shows } = await openStore('Otter & Pine', 'camping');
  const { app, panel } = phone;
  const lock = app.getByTestId('secureLock');
  await phone.sees(/^otter-pine\.example$/);

  await panel.world((phone) => phone.webView.nextLoad.set('slow'));
  await follow('Our partner’s offer of the week');
  await app.getByRole('progressbar', { name: 'Page loading' }).waitFor();
  await shows('New this season');
  // Counted once and not polled, since it is about this very moment: the slow load is running and
  // the page before is still in view. Neither a lock nor an address may stand over it until the
  // new page is there.
  expect([await lock.count(), await app.getByText(/\w\.example$/).count()]).toEqual([0, 0]);
  await phone.sees(/^finch-sons\.example$/);
  await lock.waitFor();

  // After a load that fails the page before is still there.
  await panel.world((phone) => phone.webView.nextLoad.set('fails'));
  await follow('Offers');
  await phone.sees('Error loading page');
  await phone.sees(/^finch-sons\.example$/);
});

test('on Android the heart follows a single-page site, and the back key leads back and out', async () => {
  const { phone, service, site, follow, tile, heart, shows, heartIs } = await openStore(
    'Lumen Home',
    'lighting-decor',
    'android',
  );
  // Waits until the site's window carries this property, so that the step to Bay is made once the
  // location is being followed. A single-page site changes its page without a load that would tell
  // the app.
  const isFollowed = () => site.locator('body').evaluate(() => 'tolvenarFollowsLocation' in window);
  await expect.poll(isFollowed).toBe(true);
  await follow('Bay');
  await shows('Bay');
  await heart.click();
  await expect
    .poll(async () => (await service.favourites(email)).lists.default)
    .toEqual(['product-10301-1']);

  // Back goes from Bay to the first page, where the heart is empty because the store itself was
  // not saved. "Next page" returns to the saved product and its full heart.
  await phone.panel.back();
  await shows('New this season');
  await heartIs(false);
  await phone.press('Next page');
  await heartIs(true);
  await phone.panel.back();
  await shows('New this season');

  // Another site takes the place of the first page: there is still none before it.
  await site.locator('body').evaluate(() => {
    // replace swaps the current history entry and adds none, so the back key below finds no page
    // to return to and closes the frame.
    location.replace(location.href.replace('lumen-home', 'otter-pine'));
  });
  await phone.sees(/^otter-pine\.example$/);
  await phone.panel.back();
  await phone.app.locator('iframe').waitFor({ state: 'detached' });
  await tile.waitFor();
});
