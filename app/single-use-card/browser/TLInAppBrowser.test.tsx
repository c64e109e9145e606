/*
 * Tests the in-app browser through the drawn app: addresses and messages are played in as a web
 * view would report them, and the outcome is read from the screen, the route, the logged events
 * and the dispatched actions. The helper `open` also lets the first page show, since the browser
 * heeds messages only once it knows an address. The last table calls `reportLoadError` directly,
 * without a browser.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { drawBrowsers, playPage } from '../../../tests/drawBrowsers';
import { goTo } from '../../../tests/goTo';
import { startOwnService } from '../../../tests/startOwnService';
import { isOpen } from '../../base/navigation/isOpen';
import { NavigationService } from '../../base/navigation/NavigationService';
import { ADD_FAVORITE_FROM_URL_REQUEST } from '../../favourites/store/actions';
import { CONSUMER_IS_ACTIVE } from '../../login/store/actions';
import { phonePart } from '../../platform/phonePart';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { AndroidBackHandler } from '../../shell/launch/AndroidBackHandler';
import { reportLoadError } from './reportLoadError';

await startOwnService();
const url = 'https://www.finch-www.sons.example/';

/**
 * `void` keeps the result of `goTo` from `act`, which would turn asynchronous if it were handed a
 * promise.
 */
async function open(params: object, flag: object = {}) {
  const app = await drawBrowsers({ 'shop-favorites-in-app-browser': flag });
  act(() => void goTo('inAppBrowser', { url, ...params }));
  const page = playPage();
  await page.shows(url);
  return { app, page };
}

const heart = () => screen.queryByRole('checkbox', { name: 'Favourites' });

/**
 * Waits until the heart may be pressed, for a click on a disabled one would be lost and the test
 * would fail further on.
 */
async function pressHeart() {
  await waitFor(() => expect(heart()?.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(heart() as Element);
}

// The mark needs only a store, the heart also a merchant that is not denied. In the second row the
// number 7 meets the text '7' in the list, so the heart goes and the mark stays.
test.each([
  ['without a store', {}, false],
  ['for a merchant on the deny list', { storeId: '10102', merchantId: 7 }, true],
])('no heart and no tooltip %s', async (_, params, hasMark) => {
  await open(params, { merchantsDenyList: ['7'] });
  expect(heart()).toBeNull();
  expect(screen.queryByText(/Tap the heart/)).toBeNull();
  expect(screen.queryByText('Buy now. Pay later') !== null).toBe(hasMark);
});

// The bank's address is only claimed by a message and has another origin, so it is ignored. The
// help page is the app's own, and the shop's name stays above it. A host with an underscore must
// be named like any other.
test('the header shows the page’s own host, whatever the page claims', async () => {
  const { page } = await open({});
  await page.posts('locationChange', 'https://www.bank.example/');
  await page.shows('https://help.tolvenar.example/articles/1');
  screen.getByText('finch-www.sons.example');
  screen.getByTestId('secureLock');
  await page.shows('https://x_.stranger.example/');
  screen.getByText('x_.stranger.example');
  await page.shows('http://plain.example/');
  screen.getByText('plain.example');
  expect(screen.queryByTestId('secureLock')).toBeNull();
});

test('a page of our own is named, too, until a shop’s comes', async () => {
  await drawBrowsers({});
  const portal = 'https://portal.tolvenar.example/au/login-email';
  act(() => void goTo('inAppBrowser', { url: portal }));
  const page = playPage();
  await page.shows(portal);
  screen.getByText('portal.tolvenar.example');
  await page.shows(url);
  screen.getByText('finch-www.sons.example');
});

// The same address shown twice stands for a reload and must add no sign of activity; the step to
// `caps` must add one.
test('who goes from page to page is there, and stays signed in; a page that loads itself anew is nobody', async () => {
  const { app, page } = await open({});
  const signs = () => app.types().filter((type) => type === CONSUMER_IS_ACTIVE).length;
  const before = signs();
  await page.shows(`${url}caps`);
  const then = signs();
  expect(then).toBeGreaterThan(before);
  await page.shows(`${url}caps`);
  expect(signs()).toBe(then);
});

// Of three posts only the second counts: the first precedes the press, the third finds it used up.
test('markup is taken once for each press, and a product’s first page is saved as a product', async () => {
  const { app, page } = await open({ storeId: '10102', isProduct: true });
  const adds = () => app.types().filter((type) => type === ADD_FAVORITE_FROM_URL_REQUEST);
  await page.posts('innerHTML', '<title>Unasked</title>');
  expect(adds()).toHaveLength(0);
  await pressHeart();
  await page.posts('innerHTML', '<title>Cap</title>');
  await page.posts('innerHTML', '<title>Again</title>');
  expect(adds()).toHaveLength(1);
});

// The heart must stay unchecked, and the latest snack bar must be an error on the favourites
// channel.
test('a store that is not loaded is not said to be saved', async () => {
  const { app, page } = await open({ storeId: '1' });
  await pressHeart();
  await page.posts('innerHTML', '');
  expect(heart()?.getAttribute('aria-checked')).toBe('false');
  await waitFor(() =>
    expect(app.actions.findLast(({ snackBarConfig }) => snackBarConfig)).toMatchObject({
      snackBarConfig: { displayType: 'ERROR', channel: 'favorites' },
    }),
  );
});

// Both clicks fall into one `act`, before a redraw could take the button away, so it is the check
// in `close` that stops the second.
test('the opener hears of a closing once', async () => {
  const onBrowserClose = vi.fn();
  const { app } = await open({ onBrowserClose, logAmplitudeEvents: true });
  const close = screen.getByRole('button', { name: 'Close button' });
  act(() => {
    close.click();
    close.click();
  });
  expect(onBrowserClose).toHaveBeenCalledTimes(1);
  expect([app.logged('Viewed - Web view'), app.logged('Dismissed - Web view')]).toEqual([
    [{}],
    [{}],
  ]);
});

// The opener navigates twice before the browser goes back; that step must remove the browser and
// leave `loyalty` on top.
test('the back key closes the browser, but not the page that its closing leads to', async () => {
  const leadToHub = () => {
    NavigationService.navigate('profile');
    NavigationService.navigate('loyalty');
  };
  render(<AndroidBackHandler />);
  const { app } = await open({ onBrowserClose: leadToHub });
  act(() => phonePart('back').pressBack());
  expect(app.route().routeName).toBe('loyalty');
  expect(isOpen('inAppBrowser')).toBe(false);
});

// `playPage` is called again because the new address mounts a new visit with a web view of its
// own.
test('a link that comes while a store is open has no heart for that store', async () => {
  const { app } = await open({ storeId: '10102' });
  expect(heart()).not.toBeNull();
  app.turnOn({ 'in-app-browser': {} });
  act(() => void openLinkingURL({ url: 'https://www.elsewhere.example/' }));
  await waitFor(() => expect(app.route().params?.url).toContain('elsewhere'));
  await playPage().shows('https://www.elsewhere.example/');
  expect(heart()).toBeNull();
});

// Being offline at a shop makes no report, but at the app's own service it does, and so does
// another failure at a shop. The list is emptied first, since older reports would be counted, too.
test.each([
  ['net::ERR_INTERNET_DISCONNECTED', url, 0],
  ['net::ERR_INTERNET_DISCONNECTED', 'https://stores.tolvenar.example/api/v1/out', 1],
  ['net::ERR_FAILED', url, 1],
])('%s at %s makes %i reports', (description, address, count) => {
  const { errors } = phonePart('reports');
  errors.set([]);
  reportLoadError(description, address);
  expect(errors.get()).toHaveLength(count);
});
