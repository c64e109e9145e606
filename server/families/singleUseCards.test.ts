/*
 * Exercises single-use cards through a test client, from opening a checkout to paying at a shop's
 * site and cancelling. The calls of one consumer share an access token and have an order:
 * approvedTokens opens and approves a checkout, confirm turns its tokens into a card, and buy
 * spends the card. Refusals are tested by changing parts of one valid request. Since purchases go
 * through the shop's own checkout, the tests also cover what the card calls and the sites must
 * agree on.
 */
import { expect, test } from 'vitest';
import { countryCodes } from '../countries';
import { SEEDED_PASSWORD } from '../seeds';
import { catalogueOf } from '../shop/catalogue';
import { merchantListsOfFlags } from '../sites/merchants';
import { testClient } from '../testClient';

const money = (amount: string, currency = 'AUD') => ({ amount, currency });
const item = (name: string) => ({ name, price: money('49.99') });
/**
 * Passes all the checks as it stands, so a test can change one part and know what the refusal is
 * about.
 */
const wish = {
  shopDirectoryMerchantId: '110400',
  shopDirectoryId: '9001',
  amount: money('55.00'),
  items: [item('Starter set')],
  merchant: {
    redirectConfirmUrl: 'https://www.tolvenar.example/confirmCheckout',
    redirectCancelUrl: 'https://www.tolvenar.example/cancelCheckout',
  },
};

async function consumer() {
  const client = testClient();
  const login = { email: 'au@example.com', password: SEEDED_PASSWORD, deviceId: 'phone-1' };
  const { accessToken } = (await client.call('POST /v2/login/basic', login)).body;

  async function post(path: string, body: object, countryCode = 'AU') {
    const reply = await client.service.request(`/au/single_use_cards${path}`, {
      method: 'POST',
      headers: { authorization: `Bearer ${accessToken}`, 'TL-COUNTRYCODE': countryCode },
      body: JSON.stringify(body),
    });
    // A 204 has no body, and reading it as JSON would throw.
    return { status: reply.status, body: reply.status === 204 ? null : await reply.json() };
  }
  // Sites are reached under local host names: https becomes http, and .localhost:4567 is added
  // after the first "example", with the path kept.
  const submit = (url: string, form: Record<string, string> = {}) =>
    client.service.request(url.replace(/^https(.*?example)/, 'http$1.localhost:4567'), {
      method: 'POST',
      body: new URLSearchParams(form),
    });

  return {
    post,
    async balance() {
      const headers = { authorization: `Bearer ${accessToken}` };
      const reply = await client.service.request('/v1/consumers/limit', { headers });
      return Number((await reply.json()).creditLimit.amount);
    },
    // Posting to the portal's page approves the checkout. The portal answers with the address to
    // go to next, and ppaConfirmToken is read from its query, as it is not part of the first
    // reply.
    async approvedTokens() {
      const { token, singleUseCardToken, redirectCheckoutUrl } = (await post('', wish)).body;
      const { next } = await (await submit(redirectCheckoutUrl)).json();
      const ppaConfirmToken = new URL(next).searchParams.get('ppaConfirmToken');
      return { token, singleUseCardToken, ppaConfirmToken };
    },
    /** Puts one more starter set into the shop's cart, and pays for all. */
    async buy(card: { cardNumber: string; cvc: string; expiry: string }, shop = 'otter-pine') {
      await submit(`https://www.${shop}.example/cart`, { ware: 'starter-set' });
      // Turns the parts of the expiry round for the shop's form: 2030-05 becomes 05-2030.
      const expiry = card.expiry.split('-').reverse().join('-');
      const reply = await submit(`https://www.${shop}.example/checkout`, { ...card, expiry });
      // The redirect to the thanks page is the one sign of a payment; any other target counts as
      // declined.
      return reply.headers.get('location') === '/thanks';
    },
  };
}

// The flag's list and the catalogue are separate sources, and this keeps them in step. A merchant
// without a shop of the same name gives undefined twice and fails.
test.each(countryCodes)('the flag’s merchants are shops of the catalogue in %s', (country) => {
  const { merchants } = merchantListsOfFlags(country, 'http://localhost/')['ghost-card'];
  for (const { name, url, shopDirectoryMerchantId: merchantId } of merchants) {
    const shop = catalogueOf(country).shops.find((each) => each.name === name);
    expect([shop?.url, shop?.merchantId]).toEqual([url, merchantId]);
  }
});

// Each change replaces whole fields of the valid request. Merchant 110601 has limits of its own:
// both 20 and 300 lie within the usual ones, from 10.00 to 1500.00, and are still refused for it.
test.each([
  [{ items: [] }, 412, 'empty_cart_contents'],
  [{ amount: money('') }, 412, 'checkout_amount_too_low'],
  [{ amount: money('20'), shopDirectoryMerchantId: '110601' }, 412, 'checkout_amount_too_low'],
  [{ amount: money('300'), shopDirectoryMerchantId: '110601' }, 412, 'checkout_amount_too_high'],
  [{ amount: money('999') }, 412, 'checkout_amount_too_high'],
  [{ items: [item('Gift card')] }, 412, 'restricted_items'],
  [{ amount: money('55.00', 'GBP') }, 422, 'unsupported_currency'],
  [{ shopDirectoryId: '1' }, 404, 'Not Found'],
])('no checkout with %j', async (change, status, errorCode) => {
  const { post } = await consumer();
  expect(await post('', { ...wish, ...change })).toMatchObject({
    status,
    body: { errorCode, httpStatusCode: status },
  });
});

test('five checkouts a day, and none without the country’s header', async () => {
  const { post } = await consumer();
  const statuses = [(await post('', wish, '')).status];
  // Six tries for five places: the 400 before them opened no checkout and does not count, so the
  // sixth of these is the first to be refused.
  for (let card = 0; card < 6; card++) statuses.push((await post('', wish)).status);
  expect(statuses).toEqual([400, 201, 201, 201, 201, 201, 429]);
});

test('a card pays once at its own merchant, and makes an order that lowers the balance', async () => {
  const { post, balance, approvedTokens, buy } = await consumer();
  const before = await balance();
  const tokens = await approvedTokens();
  // A confirm without the right ppaConfirmToken leaves the checkout as it was, so the full set of
  // tokens still works afterwards.
  expect((await post('/confirm', { ...tokens, ppaConfirmToken: '' })).status).toBe(404);
  const { body } = await post('/confirm', tokens);
  // Confirming again must give the same card, in case the first reply was lost.
  expect((await post('/confirm', tokens)).body).toEqual(body);
  const card = body.paymentDetails.virtualCard;

  // The refused try at another merchant must not use the card up, or the next purchase would fail.
  expect(await buy(card, 'finch-sons')).toBe(false);
  expect(await buy(card)).toBe(true);
  expect(await buy(card)).toBe(false);
  // Once paid, the checkout counts as not found, so even the right tokens cannot cancel it.
  expect((await post('/cancel', tokens)).status).toBe(404);
  // The order comes to 55.00. A quarter of it, 13.75, is paid at once, and the remaining 41.25
  // weighs on the balance.
  expect(await balance()).toBeCloseTo(before - 41.25); // the first instalment is paid
});

test('a card is declined with a wrong code, above its amount, and once it is cancelled', async () => {
  const { post, approvedTokens, buy } = await consumer();
  const tokens = await approvedTokens();
  const card = (await post('/confirm', tokens)).body.paymentDetails.virtualCard;
  // The decline leaves the set in the cart, so the next purchase asks for two sets and goes above
  // the card's 55.00.
  expect(await buy({ ...card, cvc: '000' })).toBe(false);
  expect(await buy(card)).toBe(false); // two sets by now

  // Cancelling with a wrong token is told apart by 401, where confirm would say 404. The checkout
  // stays as it was, and the right tokens can still cancel it.
  expect(await post('/cancel', { ...tokens, singleUseCardToken: 'other' })).toMatchObject({
    status: 401,
    body: { errorCode: 'Unauthorized', httpStatusCode: 401 },
  });
  expect((await post('/cancel', tokens)).status).toBe(204);
  expect((await post('/confirm', tokens)).status).toBe(404);
});
