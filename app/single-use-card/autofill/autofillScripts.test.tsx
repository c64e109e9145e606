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
