import { PellixField as Field } from '../model/PellixField';
import type { AutofillValues } from '../model/records';

// What runs in the merchant's page. Texts, since on phones a function can't give its own source.

/** A field's autocomplete names, a pattern for its label, its path, and its path as part of a billing address. */
const kinds = [
  ['cc-name', 'name on (the )?card|card ?holder', Field.CreditCardNameOnCard],
  ['cc-csc', 'security code|verification (code|value)|\\b(cvv|cvc|ccv|csc)', Field.CreditCardCCV],
  ['cc-number', 'card number', Field.CreditCardNumber],
  ['cc-exp-month', 'expir.*month', Field.CreditCardExpiryMonth],
  ['cc-exp-year', 'expir.*year', Field.CreditCardExpiryYear],
  ['cc-exp', 'expir|valid thru', Field.CreditCardExpiry],
  ['cc-type', 'card type', Field.CreditCardType],
  ['email', 'e-?mail', Field.EmailAddress],
  ['tel-country-code', 'country code', Field.MobileCountryCode],
  ['tel tel-national', 'mobile|phone', Field.MobileNumber],
  ['postal-code', 'post ?code|postal code|\\bzip\\b', Field.PostalPostCode, Field.BillingPostCode],
  ['address-level2', '\\b(city|suburb|town)\\b', Field.PostalSuburb, Field.BillingSuburb],
  [
    'address-level1',
    '\\b(state|province|county)\\b',
    Field.PostalAdministrativeArea,
    Field.BillingAdministrativeArea,
  ],
  ['country country-name', '\\bcountry\\b', Field.PostalCountry, Field.BillingCountry],
  ['address-line2', 'line 2|apartment', null, Field.BillingAddressLine2],
  [
    'address-line1 street-address',
    'address|street',
    Field.PostalAddressLine1,
    Field.BillingAddressLine1,
  ],
];

const FIND_FIELDS = String.raw`
  var kinds = ${JSON.stringify(kinds)};
  var ofAnotherCard = /(gift|loyalty|rewards?|member(ship)?) ?card/i;

  function pathOf(field) {
    var names = (field.getAttribute('autocomplete') || '').toLowerCase().split(/\s+/);
    var label = Array.from(field.labels || [])
      .map(function (each) { return each.textContent.replace(field.textContent, ''); })
      .concat(field.getAttribute('aria-label') || '')
      .join(' ');
    var kind =
      kinds.find(function (each) {
        return each[0].split(' ').some(function (name) { return names.includes(name); });
      }) || kinds.find(function (each) { return !ofAnotherCard.test(label) && new RegExp(each[1], 'i').test(label); });
    if (!kind) return null;
    var path = ((names.includes('billing') || /billing/i.test(label)) && kind[3]) || kind[2];
    // Some sites hide the security code as it is typed.
    return field.type === 'password' && path !== '${Field.CreditCardCCV}' ? null : path;
  }

  function findFields() {
    return Array.from(document.querySelectorAll('input, select'))
      .filter(function (field) { return !/^(hidden|checkbox|radio|submit|button|file)$/.test(field.type); })
      .map(function (field) { return { element: field, path: pathOf(field) }; })
      .filter(function (found) { return found.path; });
  }
`;

const READ_CART = `
  function cents(price) { return Math.round(Number(price) * 100); }
  function webAddress(value) { return typeof value === 'string' ? new URL(value, location.href).href : null; }

  function productOf(offer) {
    var item = offer.itemOffered || {};
    var quantity = offer.eligibleQuantity ? Number(offer.eligibleQuantity.value) || 0 : 1;
    return {
      name: item.name || null,
      quantity: quantity,
      itemPrice: cents(offer.price),
      lineTotal: quantity * cents(offer.price),
      url: webAddress(item.url),
      imageUrl: webAddress(item.image),
    };
  }

  // An order without a number is not placed yet.
  function readCart() {
    var carts = Array.from(document.querySelectorAll('script[type="application/ld+json"]')).map(function (script) {
      try {
        var order = [].concat(JSON.parse(script.textContent)).find(function (thing) {
          return thing['@type'] === 'Order' && !thing.orderNumber;
        });
        return order && {
          total: cents(order.price),
          currency: order.priceCurrency || null,
          products: [].concat(order.acceptedOffer || []).map(productOf),
        };
      } catch (error) {
        return null;
      }
    });
    return carts.find(Boolean);
  }
`;

/** Tells of the page's fields, its cart and what is typed, now and whenever they change. Run again, it repeats the fields. */
export const WATCH_SCRIPT = `
  if (window.tolvenarLookAgain) return window.tolvenarLookAgain();
  ${FIND_FIELDS}
  ${READ_CART}
  var told = {};
  var waiting;

  function tell(type, payload) {
    var message = JSON.stringify({ type: type, payload: payload });
    if (payload && message !== told[type]) window.ReactNativeWebView.postMessage(message);
    told[type] = message;
  }

  function look() {
    waiting = undefined;
    tell('cartDetected', readCart());
    tell('formDetected', { fields: findFields().map(function (found) { return found.path; }) });
  }

  function capture() {
    var values = {};
    findFields().forEach(function (found) {
      var isWanted = /^(ContactDetails|AddressDetails.PostalAddress)/.test(found.path);
      if (isWanted && found.element.value) values[found.path] = found.element.value;
    });
    if (Object.keys(values).length) tell('valuesCaptured', values);
  }

  window.tolvenarLookAgain = function () {
    told.formDetected = undefined;
    look();
  };
  new MutationObserver(function () {
    waiting = waiting || setTimeout(look, 100);
  }).observe(document.documentElement, { childList: true, subtree: true, characterData: true });
  document.addEventListener('input', capture, true);
  document.addEventListener('change', capture, true);
  look();
`;

const FILL = `
  function inWordsOf(field, path, value) {
    if (field.options) {
      var spellings = [value, String(Number(value)), path === '${Field.CreditCardExpiryYear}' ? value.slice(-2) : value];
      var option = Array.from(field.options).find(function (each) {
        return spellings.some(function (text) {
          return [each.value.toLowerCase(), each.text.toLowerCase()].includes(text.toLowerCase());
        });
      });
      return option && option.value;
    }
    var isShort = field.maxLength > 0 && field.maxLength < value.length;
    if (isShort && path === '${Field.CreditCardExpiry}') return value.slice(0, 2) + '/' + value.slice(-2);
    return isShort && path === '${Field.CreditCardExpiryYear}' ? value.slice(-2) : value;
  }

  findFields().forEach(function (found) {
    var field = found.element;
    var value = values[found.path] && inWordsOf(field, found.path, values[found.path]);
    if (!value) return;
    // Past whatever the page's own scripts have put in its place, so that they notice a change.
    Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value').set.call(field, value);
    field.dispatchEvent(new Event('input', { bubbles: true }));
    field.dispatchEvent(new Event('change', { bubbles: true }));
  });
`;

export const fillScript = (values: AutofillValues) =>
  `var values = ${JSON.stringify(values)};${FIND_FIELDS}${FILL}`;
