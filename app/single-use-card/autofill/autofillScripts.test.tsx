import { afterEach, expect, test } from 'vitest';
import { ghostCardMappers } from '../model/ghostCardMappers';
import { PellixField } from '../model/PellixField';
import { fillScript, WATCH_SCRIPT } from './autofillScripts';

afterEach(() => document.body.replaceChildren());

/** A page in a window of its own. */
function openPage(markup: string) {
  const frame = document.body.appendChild(document.createElement('iframe'));
  const page = frame.contentWindow as Window & typeof globalThis;
  page.document.body.innerHTML = markup;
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

test.each([
  '<label>Medicare card number <input></label>',
  '<label>Numéro de carte d’identité <input></label>',
  '<form id="redeemGiftCard"><label>Card number <input></label><label>Security code <input></label></form>',
  '<div><h3>Gift card</h3><label>Card number <input></label><label>PIN <input></label></div>',
  '<label>Pinecone card number <input></label><label>Verification code <input></label>',
  '<label>Card number <input></label><label>Password <input type="password"></label>',
])('a card that pays nothing is no payment: %s', (markup) => {
  const { posted, fields, run } = openPage(markup);
  run(WATCH_SCRIPT);
  run(
    fillScript(
      { [PellixField.CreditCardNumber]: '4111', [PellixField.CreditCardCCV]: '123' },
      true,
    ),
  );
  expect(posted).toMatchObject([{ payload: { fields: [] } }]);
  expect(fields.every(({ value }) => value === '')).toBe(true);
});

const card = { cardType: 'VISA', cardNumber: '4111222233334444', cvc: '123', expiry: '2030-04' };

test.each([
  [
    'texts beside its fields',
    `<table><tr><td>Card no.</td><td><input></td></tr><tr><td>Valid thru</td><td><input></td></tr></table>
      <p>3 digits on the back</p><input>`,
    ['4111222233334444', '04/30', '123'],
  ],
  [
    'what its developers call them',
    '<input name="ccnum"><input name="cc_exp_month"><input name="cc_exp_year"><input id="txtCvv2">',
    ['4111222233334444', '04', '2030', '123'],
  ],
  [
    'hints that say more than a label for two',
    `<label>Credit card <input></label>
      <label>Expiry date <input placeholder="MM"></label><label>Expiry date <input placeholder="YY"></label>
      <label>Code <input placeholder="CVC" autocomplete="new-password" type="password"></label>`,
    ['4111222233334444', '04', '30', '123'],
  ],
  [
    'a number in four parts',
    `<label>Card number <input maxlength="4"></label>${'<input maxlength="4">'.repeat(3)}
      <label>CVV <input maxlength="4"></label>`,
    ['4111', '2222', '3333', '4444', '123'],
  ],
  [
    'its number among others',
    `<label>Pinecone card number <input name="cardNumber"></label><label>Passport expiry <input></label>
      <label>Card number <input></label><label>Valid from (MM/YY) <input></label><label>Expires end <input></label>`,
    ['', '', '4111222233334444', '', '04/30'],
  ],
])('a card is known by %s', (_, markup, expected) => {
  const { fields, run } = openPage(markup);
  run(fillScript(ghostCardMappers.mapCreditCardToPellixPayload(card), true));
  expect(fields.map(({ value }) => value)).toEqual(expected);
});

test('a form that takes the number first gets the rest in its next step, but no code alone', () => {
  const { page, run } = openPage('<label>Card number <input></label>');
  const fill = () => run(fillScript(ghostCardMappers.mapCreditCardToPellixPayload(card), false));
  fill();
  const values = (markup: string) => {
    page.document.body.innerHTML = markup;
    fill();
    return [...page.document.querySelectorAll('input')].map(({ value }) => value);
  };
  const code = '<label>Verification code <input></label>';
  expect(values(code)).toEqual(['']);
  expect(values(`<label>Expiry date <input></label>${code}`)).toEqual(['04/30', '123']);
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

test('a date of birth beside the card is no expiry', () => {
  const { fields, run } = openPage(`<label>Card number <input></label>
    <label>Date of birth (DD/MM/YYYY) <input></label>
    <input placeholder="Day"> <input placeholder="Month"> <input placeholder="Year">
    <input placeholder="Month"> <input placeholder="Year">`);
  const card = { cardType: 'VISA', cardNumber: '4111', cvc: '123', expiry: '2030-04' };
  run(fillScript(ghostCardMappers.mapCreditCardToPellixPayload(card), true));
  expect(fields.map(({ value }) => value)).toEqual(['4111', '', '', '', '', '04', '2030']);
});
