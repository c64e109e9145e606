/*
 * Plays whole purchases in the drawn app against a service of its own. `visit` brings the app to
 * the merchant's payment form, and what it returns leads on from there: to the amount, through the
 * portal, to a card. The test acts as the web page by posting messages and showing addresses, and
 * as the network by holding, failing or dropping calls. What counts is what the consumer sees,
 * which hosts got the card, and which requests reached the service. All tests share the one
 * service, so they rely on running one after another.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { toLocalAddress } from '../../server/pages/localSites';
import { merchantListsOfFlags } from '../../server/sites/merchants';
import { drawBrowsers, playPage } from '../../tests/drawBrowsers';
import { goTo } from '../../tests/goTo';
import { startOwnService } from '../../tests/startOwnService';
import { NavigationService } from '../base/navigation/NavigationService';
import { setLocale } from '../i18n/translator';
import { GET_ORDER_SUCCESS } from '../orders/store/actions';
import { phonePart } from '../platform/phonePart';
import { appDidEnterBackground, appDidEnterForeground } from '../services/device/store/actions';
import type { MenuAction } from './browser/InAppBrowserBottomSheet';
import { PellixField } from './model/PellixField';

/**
 * Awaited at the top, because the merchant list below is built with the service's address.
 */
const service = await startOwnService();
const { merchants } = merchantListsOfFlags('AU', service.url)['ghost-card'];
const merchant = merchants.find(({ name }) => name === 'Marigold Kids');
const site = 'https://www.marigold-kids.example';
/**
 * The card number alone is enough for the form to count as a card form.
 */
const cardForm = { fields: [PellixField.CreditCardNumber] };

/**
 * The total is in cents, so 9499 is 94.99. The single product carries that total as both its price
 * and its line total, whatever the quantity.
 */
const cartOf = (total: number, name = 'Jacket', quantity = 1) => ({
  total,
  currency: 'AUD',
  products: [{ name, quantity, itemPrice: total, lineTotal: total, url: null, imageUrl: null }],
});
const field = () => screen.getByLabelText<HTMLInputElement>('purchase amount');
const type = (value: string) => fireEvent.change(field(), { target: { value } });
/**
 * Of several buttons with this name, the last one drawn is judged. No button at all makes the
 * query throw, so "can't be pressed" is never mistaken for "isn't there".
 */
const canPress = (name: string) =>
  screen.getAllByRole('button', { name }).at(-1)?.getAttribute('aria-disabled') !== 'true';
const canContinue = () => canPress('Continue');
/**
 * The path must match to its end, query included. Empty text stands for the call that creates a
 * checkout.
 */
const asked = async (path: string) =>
  (await service.requests()).filter((request) => request.path === `/au/single_use_cards${path}`);
/**
 * A request without a status is still under way, and one that hasn't arrived has none either, so
 * this waits for both.
 */
const answerTo = (path: string) =>
  waitFor(async () => expect((await asked(path)).at(-1)?.status).toBeTruthy());
const hold = (path: string) => service.hold(`POST single_use_cards${path}`);

async function release(path: string) {
  // The request must have arrived before it is let go. The round trip to the service at the end
  // gives the app time to deal with the answer inside `act`.
  await waitFor(async () => expect(await asked(path)).not.toHaveLength(0));
  await service.release();
  await answerTo(path);
  await act(() => service.requests());
}

/** At the merchant's payment form. */
async function visit(flags: string[] = [], cart: object | null = cartOf(9499)) {
  // Each flag is switched on with an empty payload: `['a']` becomes `{ a: {} }`.
  const app = await drawBrowsers(Object.fromEntries(flags.map((flag) => [flag, {}])));
  act(() => void goTo('ghostCardBrowser', { merchant }));
  const page = playPage();
  // The merchant's own limits must have come before a test types an amount; until then the usual
  // ones hold.
  await answerTo('/merchant/config?shopDirectoryMerchantId=110601&shopDirectoryId=9001');
  await page.shows(`${site}/checkout`);
  // The cart is posted before the form, as the card form is what brings the purchase on. With
  // null, no cart is ever detected.
  if (cart) await page.posts('cartDetected', cart);
  await page.posts('formDetected', cardForm);

  async function askForAmount() {
    fireEvent.click(screen.getByTestId('buyNowPayLater'));
    await screen.findByLabelText('purchase amount');
    // The button can be there before it can be pressed, and a press that came too early would be
    // lost.
    await waitFor(() => expect(canContinue()).toBe(true));
  }

  async function openPortal() {
    await askForAmount();
    app.press('Continue');
    await app.arrivalAt('portalRedirectWebView');
    // Taken only after the arrival, so that it plays the portal's page and no longer the
    // merchant's.
    return playPage();
  }

  async function approve(portal: ReturnType<typeof playPage>) {
    // Stands in for the consumer's approval: the portal's address is posted to directly, and its
    // reply names the address that the page then asks for.
    const address = new URL(toLocalAddress(String(app.route().params?.redirectCheckoutUrl), '80'));
    const { next } = await (await fetchSite(address)).json();
    await portal.asks(next);
  }

  return {
    ...app,
    page,
    askForAmount,
    openPortal,
    approve,
    /** A card of 100.00. */
    async getCard() {
      await approve(await openPortal());
      // The options button is the sign of a held card here, as it is in `holdsCard`.
      await screen.findByTestId('optionsButton');
    },
    choose(label: string) {
      fireEvent.click(screen.getByTestId('optionsButton'));
      // The menu's handler is taken from the route and called, without pressing the drawn entry.
      const actions = app.route().params?.actions as MenuAction[];
      act(() => actions.find(({ actionLabel }) => actionLabel === label)?.actionHandler());
      // Some actions leave the menu by themselves; going back after those would close the screen
      // behind it.
      if (app.route().routeName === 'inAppBrowserBottomSheet')
        act(() => void NavigationService.goBack());
    },
    holdsCard: () => screen.queryByTestId('optionsButton') !== null,
    // The name on the card marks a filling. Each one adds its host, so the length tells how often
    // the card was filled in.
    fills: () => page.hostsThatGot('Tolvenar Single Use'),
  };
}

/** Node finds no names below "localhost", and its `fetch` sends no host of another name. */
async function fetchSite({ host, pathname }: URL, form: Record<string, string> = {}) {
  const { request } = await import('node:http');
  // The connection goes to the service's own address, and the `host` header says which site is
  // meant.
  const headers = { host, 'content-type': 'application/x-www-form-urlencoded' };
  return new Promise<Response>((resolve) => {
    request(new URL(pathname, service.url), { method: 'POST', headers }, async (reply) => {
      const text = (await reply.toArray()).join('');
      // Only the text and the redirect are carried over; the status of the reply is not.
      resolve(new Response(text, { headers: { location: reply.headers.location ?? '' } }));
    }).end(new URLSearchParams(form).toString());
  });
}

/** The shop takes the card that the app holds. */
async function buyWith(card: unknown) {
  const { cardNumber, cvc, expiry } = Object(card);
  const post = (path: string, form: Record<string, string>) =>
    fetchSite(new URL(toLocalAddress(`${site}${path}`, '80')), form);
  // The cart must hold something before the checkout can take the card.
  await post('/cart', { ware: 'starter-set' });
  const reply = await post('/checkout', { cardNumber, cvc, expiry });
  // The way to the thanks page is the proof that the shop took the card. Without this check, a
  // later test could wait for an order that was never made.
  expect(reply.headers.get('location')).toBe('/thanks');
}

test.each([
  [1, 'Add what you like to your cart at <b>Kids</b> & Co, then go to the checkout.'],
  [3, 'Add your items to the <b>Kids</b> & Co cart and start the checkout.'],
])('the help of wording %i shows a merchant’s name as it is', async (group, description) => {
  // The merchant's name contains markup, and the description is drawn as HTML. The tags must come
  // out as letters, in each wording.
  await drawBrowsers({ 'ghost-card-multivariate-copy': { group } });
  act(() => void goTo('ghostCardHelpScreen', { merchant: { name: '<b>Kids</b> & Co' } }));
  expect(screen.getByTestId('step1Description').textContent).toBe(description);
  // No `continueToScreen` was given, so the button must be missing.
  expect(screen.queryByText('Continue with')).toBeNull();
});

test('a French Canadian types cents behind a comma', async () => {
  const app = await visit();
  await app.askForAmount();
  setLocale('fr-CA');
  type('45,5');
  expect(field().value).toBe('45.5');
});

test('the amount must lie between the merchant’s limits and within the balance', async () => {
  const app = await visit();
  await app.askForAmount();
  // The values are typed one after another into the same field. Both limits are themselves
  // refused: 20 and 300 fail, 20.01 and 299.99 pass. For 1001, which is over the upper limit too,
  // the balance is what the consumer reads about.
  const outcomes = ['20', '20.01', '299.99', '300', '1001', '1001.', '', '12.345'].map((typed) => {
    type(typed);
    // The second entry is the alert's text or, when there is none, whether the consumer can go on.
    // "12.345" has too many decimals and leaves the field empty, as the case before it did.
    return [field().value, screen.queryByRole('alert')?.textContent ?? canContinue()];
  });
  expect(outcomes).toEqual([
    ['20', 'Tolvenar purchases at Marigold Kids must be over $20.00'],
    ['20.01', true],
    ['299.99', true],
    ['300', 'Tolvenar purchases at Marigold Kids must be under $300.00.'],
    ['1001', 'This amount exceeds your available balance. Reduce your order amount to continue.'],
    ['1001.', false],
    ['', false],
    ['', false],
  ]);
});

test.each([
  [cartOf(2500, 'Gift card'), /restricted products in your cart: "Gift card"\. Please remove/],
  [null, /unable to detect any products/],
])('a refused checkout says why', async (cart, text) => {
  const app = await visit([], cart);
  await app.askForAmount();
  app.press('Continue');
  await screen.findByText(text);
  // Refusals that the app knows are told to the consumer and not reported as errors.
  expect(app.reported()).toEqual([]);
});

test('presses that come before a button is drawn anew, or while its screen slides away, count once', async () => {
  const app = await visit();
  await app.askForAmount();
  const buttonOf = (name: string) => screen.getAllByRole('button', { name }).at(-1) as HTMLElement;
  // Both clicks fall into one `act`, so the second comes before React has drawn the button as
  // disabled. A guard that lives only in the drawn state would let it through.
  const pressTwice = (button: HTMLElement) =>
    act(() => {
      button.click();
      button.click();
    });

  const button = buttonOf('Continue');
  pressTwice(button);
  await app.arrivalAt('portalRedirectWebView');
  // The same button once more, now that the portal has opened over it.
  pressTwice(button);
  await app.approve(playPage());
  await screen.findByTestId('optionsButton');
  // Four presses, one checkout.
  expect(await asked('')).toHaveLength(1);

  app.choose('Cancel single-use payment');
  pressTwice(buttonOf('Cancel single-use payment'));
  await waitFor(() => expect(app.toast().toastMessage).toMatch(/successfully cancelled/));
  expect(await asked('/cancel')).toHaveLength(1);
  // The card may have paid before.
  await waitFor(async () =>
    expect((await service.requests()).map(({ path }) => path)).toContain('/v1/consumers/orders'),
  );
});

test('a checkout that comes after the amount screen was closed opens nothing', async () => {
  const app = await visit();
  await app.askForAmount();
  // Holding the answer leaves time to close the amount screen while the checkout is still being
  // made.
  await hold('');
  app.press('Continue');
  app.press('Close button');
  await release('');
  expect(app.route().routeName).toBe('ghostCardBrowser');
});

test('a portal that opens while an iPhone covers the app still leads back to the amount', async () => {
  const app = await visit();
  await app.askForAmount();
  await hold('');
  app.press('Continue');
  // The app goes into the background between the request and its answer, so the portal opens while
  // nobody sees it.
  app.dispatch(appDidEnterBackground());
  await release('');
  await app.arrivalAt('portalRedirectWebView');
  app.dispatch(appDidEnterForeground());
  // The portal's cancel address must lead back to the amount screen, with no harm done by the
  // pause.
  await playPage().asks(String(app.route().params?.redirectCancelUrl));
  expect(app.route().routeName).toBe('ghostCardPurchaseAmountScreen');
});

test('the portal ends only at the redirect address itself, and its card outlasts the token', async () => {
  const app = await visit();
  const portal = await app.openPortal();
  const { opened } = phonePart('links');
  opened.set([]);
  // None of these three may end the portal: a link of another scheme, the confirm address as a
  // mere part of another site's query, and the portal's own page shown again.
  await portal.posts('newTabLink', 'intent://pay');
  await portal.asks('https://login.example/?to=https://www.tolvenar.example/confirmCheckout');
  await portal.shows(String(app.route().params?.redirectCheckoutUrl));
  expect([app.route().routeName, opened.get()]).toEqual(['portalRedirectWebView', []]);

  // Sixteen minutes later the approval must still bring a card that gets filled in.
  phonePart('clock').ahead.set(16 * 60_000);
  await app.approve(portal);
  await screen.findByTestId('optionsButton');
  expect(app.fills()).toEqual(['www.marigold-kids.example']);
});

test('another site gets the card only by a retry, and the third retry invites a report', async () => {
  const app = await visit();
  await app.getCard();
  // A card form on a site that isn't the merchant's gets nothing by itself.
  await app.page.shows('https://other.example/pay');
  await app.page.posts('formDetected', cardForm);
  expect(app.fills()).toEqual(['www.marigold-kids.example']);

  // Each retry fills the card in once at the site on show. Two of them pass without a word; the
  // toast comes with the third.
  app.choose('Retry payment details');
  app.choose('Retry payment details');
  expect(app.fills().slice(1)).toEqual(['other.example', 'other.example']);
  expect(app.toast().showToast).toBe(false);
  app.choose('Retry payment details');
  expect(app.toast().textToDismiss).toBe('Report this issue');
  // The first event counts the retries before it, hence 0. The amount is the card's 100.00, not
  // the cart's 94.99.
  expect(app.logged('Retry Payment Details Option Click')[0]).toMatchObject({
    numOfRetryAttempts: 0,
    orderAmount: { amount: '100.00', currency: 'AUD' },
  });
});

test('a retry on the merchant’s page does not count for a site that is only on its way', async () => {
  const app = await visit();
  await app.getCard();
  screen.getByTestId('secureLock');
  // The site is asked for but not shown yet. Meanwhile neither the lock nor a site's name may be
  // seen, as neither would be true of the page to come.
  await app.page.asks('https://slow.example/pay');
  expect([screen.queryByTestId('secureLock'), screen.queryByText(/\.example$/)]).toEqual([
    null,
    null,
  ]);
  app.choose('Retry payment details');
  await app.page.shows('https://slow.example/pay');
  await app.page.posts('formDetected', cardForm);
  // Still only the first filling: the retry pressed on the way neither filled the card in nor
  // opened it to the slow site.
  expect(app.fills()).toEqual(['www.marigold-kids.example']);
});

test('the card stays out of the store, and a page can’t put it into an event', async () => {
  const app = await visit();
  await app.getCard();
  const { cardNumber } = Object(app.route().params?.virtualCard);
  // Makes sure that there is a number to look for; otherwise the last check would prove nothing.
  expect(cardNumber).toMatch(/^\d{16}$/);
  // The page passes the card's number off as the currency of its cart, a field that might
  // otherwise travel along with an event.
  await app.page.posts('cartDetected', { ...cartOf(9499), currency: cardNumber });
  app.choose('Continue with purchase');
  expect(app.logged('Continue with Purchase Option Click')).toHaveLength(1);
  expect(JSON.stringify([app.getState(), app.logged('')])).not.toContain(cardNumber);
});

test('the tip that points at the pay-later button leaves with it', async () => {
  const app = await visit();
  // A function, because the tip has to be looked up anew after the card has come.
  const tip = () => screen.queryByText('Tap here to pay with Tolvenar');
  expect(tip()).toBeTruthy();
  await app.getCard();
  expect(tip()).toBeNull();
});

test('a refused cancel leaves the card; after one that works no way back finds it', async () => {
  const app = await visit();
  await app.getCard();
  app.choose('Cancel single-use payment');
  // A 422 is a refusal, so the card is still live: it must stay, and the failure must be reported
  // with its status.
  await service.failNext('POST single_use_cards/cancel', 422);
  app.press('Cancel single-use payment');
  await waitFor(() => expect(app.toast().toastMessage).toMatch(/unable to cancel/));
  expect(app.reported()[0]?.message).toMatch(/Ghost card cancel error: .*"status":422/);
  expect(app.holdsCard()).toBe(true);

  // The button is blocked while a cancel runs, so the second attempt waits for it.
  await waitFor(() => expect(canPress('Cancel single-use payment')).toBe(true));
  app.press('Cancel single-use payment');
  await waitFor(() => expect(app.toast().toastMessage).toMatch(/successfully cancelled/));
  // The first toast's handler is kept and pressed only after a new card has come. It belongs to
  // the old card and may neither leave the browser nor take the new card away.
  const { onTextToDimissPress } = app.toast();
  act(() => void NavigationService.goBack());
  expect(app.holdsCard()).toBe(false);
  await app.getCard();
  act(() => onTextToDimissPress?.());
  expect([app.route().routeName, app.holdsCard()]).toEqual(['ghostCardBrowser', true]);
});

test('a card that has paid is neither filled in nor cancelled again, and a new one is offered', async () => {
  const app = await visit(['ghost-card-update-using-cancel']);
  await app.getCard();
  // Leaving the checkout and returning fills the same card in again, which makes two fillings
  // before it pays.
  await app.page.shows(`${site}/cart`);
  await app.page.shows(`${site}/checkout`);
  await app.page.posts('formDetected', cardForm);
  await waitFor(() => expect(app.fills()).toHaveLength(2));
  await buyWith(app.route().params?.virtualCard);

  // The next purchase begins before the orders have come.
  await service.hold('GET consumers/orders');
  await app.page.shows(`${site}/thanks`);
  await app.page.posts('cartDetected', cartOf(20_000));
  await app.page.shows(`${site}/checkout`);
  await app.page.posts('formDetected', cardForm);
  // Until the orders arrive, nothing says that the card has paid. It is still held, but the form
  // detected just now was not filled in.
  expect(app.holdsCard()).toBe(true);
  await service.release();
  await waitFor(() => expect(app.holdsCard()).toBe(false));
  // Still two fillings and no cancel, although the new cart of 200.00 doesn't fit a card of
  // 100.00: a card that has paid is only let go.
  expect([app.fills().length, await asked('/cancel')]).toEqual([2, []]);
  expect(app.toast().showToast).toBe(false);
  await app.getCard();
  // The third filling is that of the new card.
  expect(app.fills()).toHaveLength(3);
});

test('orders that were read before the card paid don’t speak for it, nor does an old one that comes later', async () => {
  const app = await visit();
  await app.getCard();
  // The first reading of the orders has to be over, so that the one held next is a later one.
  await waitFor(() => expect(app.getState().order.hasDoneFirstFetch).toBe(true));
  await service.hold('GET consumers/orders');
  // This reading begins before the card pays, so its answer can't contain the purchase.
  await app.page.shows(`${site}/checkout`);
  await act(() => service.requests());
  await buyWith(app.route().params?.virtualCard);
  await app.page.shows(`${site}/thanks`);
  // The card goes while the older answer is still held, so a newer reading must have ended it.
  await waitFor(() => expect(app.holdsCard()).toBe(false));
  await service.release();

  await app.page.shows(`${site}/checkout`);
  await app.page.posts('formDetected', cardForm);
  await app.getCard();
  await act(() => service.requests());
  // A single-use order from long before the new card was made. When it arrives late, it must not
  // be taken for this card's payment.
  const old = { id: 'old', source: 'SINGLE_USE_CARD', orderDate: '2020-01-01T00:00:00Z' };
  app.dispatch({ type: GET_ORDER_SUCCESS, data: old });
  // Counted here so that the next check sees exactly one filling more, that of the card still in
  // use.
  const fills = app.fills().length;
  await app.page.shows(`${site}/checkout`);
  await app.page.posts('formDetected', cardForm);
  await waitFor(() => expect(app.fills()).toHaveLength(fills + 1));
  expect(app.holdsCard()).toBe(true);
});

test('a cancel of a card that the service no longer knows fails, and takes the card away', async () => {
  const app = await visit();
  await app.getCard();
  app.choose('Cancel single-use payment');
  // With 404 on the first try, `cancelCheckout` tells of a failure and yet answers "gone", so the
  // toast and the loss of the card belong together.
  await service.failNext('POST single_use_cards/cancel', 404);
  app.press('Cancel single-use payment');
  await waitFor(() => expect(app.toast().toastMessage).toMatch(/unable to cancel/));
  act(() => void NavigationService.goBack());
  expect(app.holdsCard()).toBe(false);
});

const call = 'POST single_use_cards/cancel';
// `prepare` settles the answer to the third try: left alone, the service cancels the card; with a
// 422 it refuses.
test.each([
  ['works after all', () => {}, /successfully cancelled/, false],
  ['is refused after all', () => service.failNext(call, 422), /unable to cancel/, true],
])(
  'a cancel without an answer is asked for until one tells, and the card waits: it %s',
  async (_, prepare, text, isLive) => {
    const app = await visit();
    await app.getCard();
    app.choose('Cancel single-use payment');
    // The answers are set up in the order in which the tries will use them: a 503, then a dropped
    // connection, then whatever `prepare` arranged.
    await service.replyNext(call, { status: 503 });
    await service.drop(call);
    await prepare();
    app.press('Cancel single-use payment');
    // This toast comes after the second try. The third follows only after a pause of 750 × 2²,
    // which is 3000 milliseconds, and the steps below happen within it.
    await waitFor(() => expect(app.toast().toastMessage).toMatch(/Nobody knows yet/));
    act(() => void NavigationService.goBack());
    app.choose('Retry payment details');
    await app.page.posts('formDetected', cardForm);
    await app.page.shows(`${site}/checkout`);
    await app.page.posts('formDetected', cardForm);
    await act(() => service.requests());
    // While the outcome is open, the card is held but not filled in, neither by a retry nor by a
    // new form.
    expect([app.holdsCard(), app.fills().length, (await asked('/cancel')).length]).toEqual([
      true,
      1,
      2,
    ]);

    await waitFor(() => expect(app.toast().toastMessage).toMatch(text));
    // A refusal shows that the card is still live, so the filling that had to wait now happens and
    // makes two. After a cancel it stays at one.
    expect([app.holdsCard(), app.fills().length]).toEqual([isLive, isLive ? 2 : 1]);
  },
);

test('another shop’s cart ends no card, and where a card is asked for elsewhere the amount screen says so', async () => {
  const app = await visit(['ghost-card-update-using-cancel']);
  // The host begins like the merchant's but belongs to stranger.example, and that is the name the
  // amount screen must show.
  await app.page.shows('https://www.marigold-kids.example.pay.stranger.example/');
  await app.page.posts('formDetected', cardForm);
  await app.askForAmount();
  expect(
    screen.getByText(/^You are paying at stranger\.example, which is not Marigold Kids’s own/),
  ).toBeTruthy();
  act(() => void NavigationService.goBack());

  // On the merchant's own page the warning must be gone again, so it depends on the present site
  // and not on an earlier one.
  await app.page.shows(`${site}/checkout`);
  await app.page.posts('formDetected', cardForm);
  await app.askForAmount();
  expect(screen.queryByText(/You are paying at/)).toBeNull();
  act(() => void NavigationService.goBack());
  await app.getCard();
  // Whoever has turned back from a stranger's page has not asked for the card there.
  await app.page.shows('https://www.marigold-kids.example.pay.stranger.example/');
  await app.page.posts('formDetected', cardForm);
  await act(() => service.requests());
  expect(app.fills()).toEqual(['www.marigold-kids.example']);
  await app.page.shows('https://www.lumen-home.example/cart');
  // At 900.00 this cart is far above the card's 100.00 and would end it at the merchant's own
  // shop. Coming from another shop, it must not.
  await app.page.posts('cartDetected', cartOf(90_000));
  await act(() => service.requests());
  expect([app.holdsCard(), await asked('/cancel')]).toEqual([true, []]);
});

test('who has gone on from the amount stays there, and finds a card that came meanwhile when they return', async () => {
  const app = await visit();
  await app.askForAmount();
  await hold('');
  app.press('Continue');
  // The consumer moves on while the checkout is still being made; its answer may not pull them
  // away from the help.
  act(() => void goTo('ghostCardHelpScreen', { merchant }));
  await release('');
  expect(app.route().routeName).toBe('ghostCardHelpScreen');
  act(() => void NavigationService.goBack());

  // Back on the amount screen, the purchase can be started afresh.
  await waitFor(() => expect(canContinue()).toBe(true));
  app.press('Continue');
  await app.arrivalAt('portalRedirectWebView');
  await hold('/confirm');
  await app.approve(playPage());
  await app.arrivalAt('ghostCardConfirmCheckout');
  // The same again one step later, with the confirmation held. The card arrives while the help is
  // open, and the return leads straight to the browser that holds it.
  act(() => void goTo('ghostCardHelpScreen', { merchant }));
  await release('/confirm');
  expect(app.route().routeName).toBe('ghostCardHelpScreen');
  act(() => void NavigationService.goBack());
  await app.arrivalAt('ghostCardBrowser');
  expect(app.holdsCard()).toBe(true);
});

test.each([10_001, 2499])(
  'a card of 100.00 outlasts carts that fit, but not one of %i',
  async (cents) => {
    const app = await visit(['ghost-card-update-using-cancel']);
    await app.getCard();
    // For a card of 100.00, carts of 25.00 and 100.00 are the outermost that still fit. One cent
    // beyond either, 24.99 or 100.01, ends the card.
    await app.page.posts('cartDetected', cartOf(2500));
    await app.page.posts('cartDetected', cartOf(10_000));
    await act(() => service.requests());
    expect(await asked('/cancel')).toEqual([]);

    await hold('/cancel');
    // The same cart comes twice while the cancel is held, and must lead to only one cancel.
    await app.page.posts('cartDetected', cartOf(cents));
    await app.page.posts('cartDetected', cartOf(cents));
    await app.page.shows(`${site}/checkout`);
    await app.page.posts('formDetected', cardForm);
    // During the cancel the card is still held but no longer filled in.
    expect([app.holdsCard(), app.fills().length]).toEqual([true, 1]);
    await release('/cancel');
    await waitFor(() => expect(app.toast().textToDismiss).toBe('Update single-use payment'));
    await waitFor(() => expect(app.holdsCard()).toBe(false));
    expect(await asked('/cancel')).toHaveLength(1);

    app.press('Close button');
    // The toast's button is pressed after the browser was closed, and must leave the consumer in
    // the store directory.
    act(() => app.toast().onTextToDimissPress?.());
    expect(app.route().routeName).toBe('storeDirectory');
  },
);

test('a restricted product cancels the card and is named', async () => {
  const app = await visit(['ghost-card-restricted-items-toast']);
  await app.getCard();
  // At 90.00 the cart fits the card, so the product alone is the reason for the cancel.
  await app.page.posts('cartDetected', cartOf(9000, 'Gift card'));
  await waitFor(() => expect(app.toast().toastMessage).toMatch(/"Gift card", the Tolvenar/));
  await waitFor(() => expect(app.holdsCard()).toBe(false));
});

test('an analysis that comes after the browser was closed cancels nothing', async () => {
  const app = await visit(['ghost-card-restricted-items-toast']);
  await app.getCard();
  await hold('/analyze_checkout');
  await app.page.posts('cartDetected', cartOf(9000, 'Gift card'));
  // The second analysis is the one for the gift card. It has to be under way before the browser
  // closes, or there would be no late answer to test.
  await waitFor(async () => expect(await asked('/analyze_checkout')).toHaveLength(2));
  act(() => void NavigationService.goBack());
  await release('/analyze_checkout');
  expect([await asked('/cancel'), app.toast().showToast]).toEqual([[], false]);
});

test('debug alerts tell what was detected, and a quantity of 0 is reported with its merchant', async () => {
  const { shown } = phonePart('alert');
  // Emptied first, so that only this test's alerts are compared.
  shown.set([]);
  const app = await visit(['ghost-card-pellix-debug-mode'], cartOf(0, 'Jacket', 0));
  // Only the first line of each title is compared; the order shows that the cart is told before
  // the card form.
  expect(shown.get().map(({ title }) => title.split('\n')[0])).toEqual([
    'Cart Detected ',
    'Credit card fields detected - button activated',
  ]);
  // Exactly one report is expected, and it must carry the merchant's name as a tag.
  expect(app.reported()).toMatchObject([{ details: { tags: { merchant: 'Marigold Kids' } } }]);
});
