import { afterEach, expect, test, vi } from 'vitest';
import { ghostCardMappers } from '../model/ghostCardMappers';
import { PellixField } from '../model/PellixField';
import { fillScript, WATCH_SCRIPT } from './autofillScripts';

afterEach(() => {
  document.body.replaceChildren();
  sessionStorage.clear();
  vi.useRealTimers();
});

/** A page in a window of its own, all of it in sight. */
function openPage(markup: string) {
  const frame = document.body.appendChild(document.createElement('iframe'));
  const page = frame.contentWindow as Window & typeof globalThis;
  page.document.body.innerHTML = markup;
  const box = new DOMRect(0, 0, 100, 20);
  Object.assign(page.Element.prototype, {
    getClientRects: () => [box],
    getBoundingClientRect: () => box,
  });
  const posted: { type: string; payload: unknown }[] = [];
  const postMessage = (text: string) => posted.push(JSON.parse(text));
  Object.assign(page, { ReactNativeWebView: { postMessage } });
  return {
    page,
    posted,
    fields: [...page.document.querySelectorAll<HTMLInputElement>('input, select')],
    run: (script: string) => new Function('window', 'document', script)(page, page.document),
  };
}

test('a form is filled in its own spelling, so that its scripts notice, whatever the values hold', () => {
  const { page, fields, run } = openPage(`
    <input autocomplete="billing cc-number"> <input aria-label="CVV" type="password">
    <input autocomplete="cc-exp"> <label>Expiry <input maxlength="5"></label>
    <label>Expiry month <select><option></option><option value="4">April</option></select></label>
    <input autocomplete="cc-exp-year" maxlength="2"> <input type="hidden" autocomplete="cc-number">
    <label>Billing address <input></label> <label>Address <input></label>
    <label>Gift card number <input></label>`);
  const noticed: unknown[] = [];
  page.addEventListener('input', ({ target }) => noticed.push(target));
  const card = { cardType: 'VISA', cardNumber: '4111', cvc: '123', expiry: '2030-04' };
  const street1 = `'"); throw 1; // \\`;
  run(
    fillScript(
      {
        ...ghostCardMappers.mapCreditCardToPellixPayload(card),
        ...ghostCardMappers.mapConsumerProfile({ street1 }),
      },
      true,
    ),
  );
  const values = ['4111', '123', '04/30', '04/30', '4', '30', '', street1, '', ''];
  expect(fields.map(({ value }) => value)).toEqual(values);
  expect(noticed).toHaveLength(7);
});

test('of what is typed only contact and delivery fields leave the page', () => {
  const { page, posted, fields, run } = openPage(`
    <input autocomplete="email"> <input autocomplete="shipping postal-code">
    <input autocomplete="cc-number"> <input autocomplete="billing postal-code">
    <label>Email password <input type="password"></label>`);
  run(WATCH_SCRIPT);
  for (const field of fields) field.value = 'typed';
  fields[0]?.dispatchEvent(new page.Event('input', { bubbles: true }));
  expect(posted.at(-1)).toEqual({
    type: 'valuesCaptured',
    payload: { [PellixField.EmailAddress]: 'typed', [PellixField.PostalPostCode]: 'typed' },
  });
});

test('asked again, a page repeats its form but not its cart; a form that comes later is noticed', async () => {
  const order = { '@type': 'Order', price: '19.99', acceptedOffer: { price: '19.99' } };
  const { page, posted, run } = openPage(`
    <script type="application/ld+json">{ broken</script>
    <script type="application/ld+json">${JSON.stringify(order)}</script>`);
  run(WATCH_SCRIPT);
  run(WATCH_SCRIPT);
  expect(posted.map(({ type }) => type)).toEqual(['cartDetected', 'formDetected', 'formDetected']);
  expect(posted[0]?.payload).toMatchObject({ total: 1999, products: [{ quantity: 1 }] });
  page.document.body.insertAdjacentHTML('beforeend', '<label>Card number <input></label>');
  await expect
    .poll(() => posted.at(-1)?.payload)
    .toEqual({ fields: [PellixField.CreditCardNumber] });
});

const card = { cardType: 'VISA', cardNumber: '4111222233334444', cvc: '123', expiry: '2030-04' };
const payload = ghostCardMappers.mapCreditCardToPellixPayload(card);

// Each field says in "wants" what it is to hold; all others stay as they are.
const number = '<label>Card number <input wants="4111222233334444"></label>';
const date = '<label>Expiry date <input wants="04/30"></label>';
const code = '<label>CVV <input wants="123"></label>';
const months = '<option>03</option><option>04</option>';
const years = '<option>2026</option><option>2030</option>';

test.each([
  [
    'a column of texts',
    `<table><tr><td>Card no.</td><td><input wants="4111222233334444"></td></tr>
    <tr><td>Valid thru</td><td><input wants="04/30"></td></tr></table><p>3 digits on the back</p><input wants="123">`,
  ],
  [
    'names',
    `<input name="ccnum" wants="4111222233334444"><input name="cc_exp_month" wants="04">
    <input name="cc_exp_year" wants="2030"><input id="txtCvv2" wants="123">`,
  ],
  [
    'ids of lists',
    `<input id="dd-new-cc-number" wants="4111222233334444"><select id="dd-new-cc-month" wants="04">${months}</select>
    <select id="dd-new-cc-year" wants="2030">${years}</select><input id="dd-new-cc-ccv" wants="123">`,
  ],
  [
    'hints',
    `<label>Credit card <input wants="4111222233334444"></label>
    <label>Expiry date <input placeholder="MM" wants="04"></label><label>Expiry date <input placeholder="YY" wants="30"></label>
    <label>Code <input placeholder="CVC" autocomplete="new-password" type="password" wants="123"></label>`,
  ],
  [
    'one text for two fields',
    `${number}<p>Expiration (MM/YYYY)</p><input maxlength="2" wants="04"> / <input maxlength="4" wants="2030">${code}`,
  ],
  [
    'one label for two lists',
    `${number}<label>Expiry <select aria-label="Expiry month" wants="04"><option>MM</option>${months}</select>
    <select aria-label="Expiry year" wants="2030"><option>YYYY</option>${years}</select></label>${code}`,
  ],
  [
    'one text for two lists, with years in short',
    `${number}<p>Expiry</p><select wants="04">${months}</select> / <select wants="30">
    ${[26, 27, 28, 29, 30, 31].map((year) => `<option>${year}</option>`).join('')}</select>${code}`,
  ],
  [
    'a number in four parts',
    `<label>Card number <input maxlength="4" wants="4111"></label><input maxlength="4" wants="2222">
    <input maxlength="4" wants="3333"><input maxlength="4" wants="4444">${date}${code}`,
  ],
  [
    'the field before a list that only scripts use',
    `${number}<input role="combobox" placeholder="Expiry month" wants="04">
    <select name="month" aria-hidden="true" tabindex="-1" wants="04">${months}</select>${code}`,
  ],
  [
    'French',
    `<label>No de carte <input wants="4111222233334444"></label><label>Fin de validité <input wants="04/30"></label>
    <label>Cryptogramme <input wants="123"></label><label>Numéro de carte-cadeau <input></label>`,
  ],
  ['a date above the number', date + number + code],
  [
    'a number that may be a gift card’s, too, and a type above it',
    `<label>Membership number <input></label><label>Card type <select wants="Visa credit"><option>Choose</option><option>Visa credit</option></select></label>
      <label>Card number / gift card number <input wants="4111222233334444"></label>${date}${code}`,
  ],
  [
    'a field that opens when it is pressed',
    `<label>Card number <input readonly wants="4111222233334444"></label>${date}${code}`,
  ],
  [
    'a number in groups, and a date in digits alone',
    `<label>Card number <input pattern="\\d{4}( \\d{4}){3}" wants="4111 2222 3333 4444"></label>
    <label>Expiry date <input type="number" wants="0430"></label>${code}`,
  ],
  [
    'a number in digits alone, though its pattern has groups',
    `<label>Card number <input type="number" pattern="\\d{4}( \\d{4}){3}" wants="4111222233334444"></label>${date}${code}`,
  ],
  [
    'a date in digits alone, with a long year by its hint',
    `${number}<label>Expiry date <input type="number" placeholder="MM/YYYY" wants="042030"></label>${code}`,
  ],
  [
    'a date in digits alone, with a long year by its highest',
    `${number}<label>Expiry date <input type="number" max="129999" wants="042030"></label>${code}`,
  ],
  ['a number alone that is called secure', `<h3>Secure card payment</h3>${number}`],

  [
    'its holder, not where they live',
    `${number}${date}<label>Card holder <input wants="Tolvenar Single Use"></label>
    <label>Card holder street <input></label><label>Cardholder’s city <input></label><input placeholder="Cardholder email">`,
  ],
  [
    'its own date, not others',
    `${number}<label>Valid from (MM/YY) <input></label><label>Issue number <input></label>${date}${code}
      <label>Date of birth (DD/MM/YYYY) <input></label><input placeholder="Month"><input placeholder="Day"><input placeholder="Year">`,
  ],
  [
    'its own lists, not those below the text of another date',
    `${number}<p>Valid from</p><select>${months}</select> <select>${years}</select>
    <p>Expires end</p><select wants="04">${months}</select> <select wants="2030">${years}</select>${code}`,
  ],
  [
    'its own code, not that of a saved one',
    `<p>Visa ending in 4242</p><label>CVV <input></label>${number}${date}${code}`,
  ],
  [
    'what stands below its number, not below a passport’s',
    `<label>Licence number <input></label><label>Name on card <input wants="Tolvenar Single Use"></label>${number}${date}${code}
      <label>Passport number <input></label><label>Expiry date <input></label>`,
  ],
  [
    'its date, where another is called the same',
    `<label>Card number <input></label>${number}${date}${code}`,
  ],
  [
    'the words round a gift card beside it',
    `<h3>Gift card</h3><label>Card number <input></label><label>Security code <input></label>
    <h3>Credit or debit card</h3>${number}${date}${code}`,
  ],
  [
    'a date and a code, where its name is unknown',
    `<label>Pinecone card number <input></label>${number}${date}${code}`,
  ],
])('a card is known by %s', (_, markup) => {
  vi.setSystemTime('2026-12-01');
  const { fields, run } = openPage(markup);
  const expected = fields.map((field) => field.getAttribute('wants') ?? field.value);
  run(fillScript(payload, true));
  expect(fields.map(({ value }) => value)).toEqual(expected);
});

test.each([
  '<label>Medicare card number <input></label><label>Valid to <input></label><label>Name on card <input></label>',
  '<label>Numéro de carte d’identité <input></label>',
  '<label>Numéro de carte Pomme de pin <input></label>',
  '<form id="redeemGiftCard"><label>Card number <input></label><label>Security code <input></label></form>',
  '<h1>Gift card balance</h1><form><label>Card number <input></label><label>Expiry <input></label><label>CVV <input></label></form>',
  '<h1>Prepaid card balance</h1><label>Card number <input></label><label>Expiry <input></label><label>CVV <input></label>',
  '<h2>Send a gift card</h2><label>Name on card <input></label>',
  '<h3>Already a member?</h3><label>Card number <input></label><label>Surname <input></label>',
  '<label>Card number <input name="rewardsNumber"></label>',
  '<label>Got a Pinecone card? Enter your card number <input></label>',
  '<label>Pinecone card number <input></label><label>Verification code <input></label>',
  '<label>Pinecone card number <input></label><label>Expiry date <input></label>',
  '<h3>Secure Pinecone card payment</h3><label>Card number <input></label>',
  '<label>Secure gift card number <input></label><label>Expiry date <input></label>',
  '<label>Staff discount card number <input></label><label>Expiry date <input></label>',
  '<label>Licence number <input></label><label>Card number <input name="licenceCard"></label><label>Expiry date <input></label>',
  '<label>Social security number <input></label><label>Security code <input></label>',
  '<label>Card number <input></label><label>Password <input type="password"></label>',
  '<label>Card number <input></label><label>Security code <input type="password"></label>',
  '<p>Visa ending in 4242</p><label>CVV <input autocomplete="cc-csc"></label>',
  '<label>Card number <input readonly value="•••• 4242"></label>',
  '<label>Code we sent <input></label><label>Verification code <input></label>',
])('a card that pays nothing here is no payment: %s', (markup) => {
  const { posted, fields, run } = openPage(markup);
  const before = fields.map(({ value }) => value);
  run(WATCH_SCRIPT);
  run(fillScript(payload, true));
  expect(posted).toMatchObject([{ payload: { fields: [] } }]);
  expect(fields.map(({ value }) => value)).toEqual(before);
});

test('a form that takes the number first gets the rest in its next step, but no code alone', () => {
  const { page, run } = openPage('');
  const values = (markup: string) => {
    page.document.body.innerHTML = markup;
    run(fillScript(payload, false));
    return [...page.document.querySelectorAll('input')].map(({ value }) => value);
  };
  const rest = '<label>Expiry date <input></label><label>Security code <input></label>';
  expect(values(rest)).toEqual(['', '']);
  expect(values('<label>Card number <input></label>')).toEqual([card.cardNumber]);
  expect(values('<label>Verification code <input></label>')).toEqual(['']);
  expect(values(rest)).toEqual(['04/30', '123']);
});

test('a page whose language is misspelt gets its month all the same', () => {
  const { page, fields, run } = openPage(`<input autocomplete="cc-number">
    <select autocomplete="cc-exp-month"><option>Month</option><option>April</option></select>`);
  page.document.documentElement.lang = 'en_US';
  run(
    fillScript(
      { [PellixField.CreditCardNumber]: '4111', [PellixField.CreditCardExpiryMonth]: '04' },
      true,
    ),
  );
  expect(fields.map(({ value }) => value)).toEqual(['4111', 'April']);
});

test('by itself a fill leaves an address that the page has brought', () => {
  const { fields, run } = openPage(`<label>Billing city <input value="Perth"></label>
    <label>Billing address <input></label>`);
  const values = ghostCardMappers.mapConsumerProfile({ street1: '1 Pine St', city: 'Sydney' });
  run(fillScript({ ...values }, false));
  expect(fields.map(({ value }) => value)).toEqual(['Perth', '1 Pine St']);
});
