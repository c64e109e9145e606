/*
 * Checks the pure helpers behind a purchase, without drawing any screen: the cart mappers, the
 * rule for where a card may be filled in, the reader of a page's messages, and the cleaning and
 * packing of markup. Most cases are tables whose first column completes the test's title.
 */
import { gunzipSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { readAutofillMessage } from '../autofill/readAutofillMessage';
import { gzipInBase64 } from '../gzipInBase64';
import { mayFillAt } from '../merchant-browser/mayFillAt';
import { readAddress } from '../readAddress';
import { cleanHtml } from './cleanHtml';
import { ghostCardMappers } from './ghostCardMappers';
import { PellixField } from './PellixField';

const { buildCartItemsForApi, containsCreditCardFields, hasCartProductsChanged } = ghostCardMappers;

/**
 * `lineTotal` follows from the other two, so a case that changes the quantity changes two parts of
 * the product's key.
 */
const product = (name: string | null, quantity = 1, itemPrice = 1999) => ({
  name,
  quantity,
  itemPrice,
  lineTotal: quantity * itemPrice,
  url: null,
  imageUrl: null,
});
const cart = (...products: ReturnType<typeof product>[]) => ({
  total: 0,
  currency: null,
  products,
});

// Only something new in the next cart counts as a change. Losing "A" while "B" stays is none,
// whereas a second "A" is one.
test.each([
  ['lost a product', cart(product('A'), product('B', 2)), cart(product('B', 2)), false],
  ['has more of one', cart(product('A')), cart(product('A', 2)), true],
  ['spells a name otherwise', cart(product('Wool Socks')), cart(product('woolsocks')), false],
  ['is empty', cart(product('A')), cart(), false],
  ['is the first', null, cart(product('A')), true],
])('a cart that %s', (_, previous, next, hasChanged) => {
  expect(hasCartProductsChanged(previous, next)).toBe(hasChanged);
});

// The third name is only a space: it is truthy, so it is trimmed to empty text and doesn't become
// "Unknown product".
test('items get a name, and a price in the consumer’s currency when the cart names none', () => {
  const items = buildCartItemsForApi(
    cart(product(' Mug '), product(null, 1, 5), product(' ')),
    'NZD',
  );
  expect(items.map(({ name, price }) => [name, price.amount, price.currency])).toEqual([
    ['Mug', '19.99', 'NZD'],
    ['Unknown product', '0.05', 'NZD'],
    ['', '19.99', 'NZD'],
  ]);
});

test('expiry and type alone make no card form', () => {
  const { CreditCardExpiry, CreditCardType, CreditCardNameOnCard } = PellixField;
  expect(containsCreditCardFields([CreditCardExpiry, CreditCardType])).toBe(false);
  expect(containsCreditCardFields([CreditCardNameOnCard])).toBe(true);
});

// The merchant's site is matched with its subdomains and without regard to "www" or case, but a
// site that was asked for counts only as exactly that origin, and plain http is refused. In the
// addresses with "@", what counts is the real host: text before "@" is user information, and a
// backslash ends the host as a slash does.
test.each([
  ['https://pay.shop.example/checkout', true],
  ['https://SHOP.example:443', true],
  ['https://asked.example/pay', true],
  ['http://www.shop.example/', false],
  ['https://sub.asked.example/', false],
  ['https://www.shop.example.evil.example/', false],
  ['https://www.shop.example@evil.example/', false],
  ['https://evil.example/@www.shop.example/', false],
  ['https://evil.example\\@www.shop.example/', false],
  ['about:blank', false],
])('the card may go to %s: %s', (url, mayFill) => {
  const askedAt = new Set(['https://asked.example']);
  // An address that gives no origin is tried as empty text, which must be refused too.
  const origin = readAddress(url)?.origin ?? '';
  expect(mayFillAt(origin, 'https://www.shop.example/', askedAt)).toBe(mayFill);
});

test('a page’s message counts only in its own shape, and never brings card fields', () => {
  // `Object` turns an undefined result into an empty object, so a message that was turned down
  // reads as an undefined payload.
  const read = (type: string, payload: unknown) =>
    Object(readAutofillMessage(JSON.stringify({ type, payload }))).payload;
  const email = { [PellixField.EmailAddress]: 'kim@example.com' };
  // The card number is dropped and the rest of the message kept, while a total that is text turns
  // the whole cart down.
  expect(read('valuesCaptured', { ...email, [PellixField.CreditCardNumber]: '4' })).toEqual(email);
  expect(read('cartDetected', { total: '5', currency: null, products: [] })).toBeUndefined();
  expect(read('formDetected', {})).toEqual({ fields: [] });
  expect(readAutofillMessage('null')).toBeUndefined();
});

/**
 * Twenty thousand numbers in base 36, beginning "0,63z", make a long text that is the same on each
 * run.
 */
const long = Array.from({ length: 20_000 }, (_, n) => (n * n * 7919).toString(36)).join();

test.each([
  ['nothing', ''],
  ['other letters', 'Ελληνικά 日本語 🎁'],
  ['a long page', long],
])('%s comes back from its packing', (_, text) => {
  const packed = gzipInBase64(text);
  // The packing must be one unbroken run of base64, with padding only at its end.
  expect(packed).toMatch(/^[A-Za-z\d+/]+={0,2}$/);
  // Node's own zlib unpacks it, so the test doesn't rest on the app's code for both directions.
  expect(gunzipSync(Buffer.from(packed, 'base64')).toString()).toBe(text);
});

test('cleaning keeps texts and scripts with attributes', () => {
  const markup = `<STYLE media="all">a{}\n</style> <script>x()</script><script src="a.js"></script>
    <noscript>no</noscript><link rel="a"><meta name="b"><!-- c\n --> <p>a  b</p>`;
  // `trim` is needed because the gap left at the very start has no tag before it. The two spaces
  // inside the paragraph stay, as only white space between tags goes.
  expect(cleanHtml(markup).trim()).toBe('<script src="a.js"></script><p>a  b</p>');
});
