import { PellixField as Field } from '../model/PellixField';
import type { AutofillValues } from '../model/records';
import { FIND_FIELDS } from './findFields';

// What runs in the merchant's page. Texts, since on phones a function can't give its own source.

/**
 * Source of `memory()`: how often each field of this page was filled, and which ones the consumer has changed since.
 * A single-page site that moves on begins anew. What `keep` is given outlives a load: in `filledLoads`, how many in a
 * row were filled at this address without a deed of the consumer's between them.
 */
const REMEMBER = `
  function placeOf() { return location.pathname + location.hash; }

  function memory() {
    var kept = window.tolvenarFills;
    if (kept && kept.place === placeOf()) return kept;
    return (window.tolvenarFills = { place: placeOf(), times: {}, changed: {} });
  }

  // Some pages may keep nothing.
  function keep(name, value) {
    try { sessionStorage.setItem(name, JSON.stringify(value)); } catch (error) {}
  }
  function recall(name) {
    try { return JSON.parse(sessionStorage.getItem(name)); } catch (error) { return null; }
  }

  var filledLoads = {
    get: function () {
      var kept = recall('tolvenarLoads');
      return kept && kept.place === placeOf() ? kept.count : 0;
    },
    set: function (count) { keep('tolvenarLoads', { place: placeOf(), count: count }); },
  };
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

/**
 * Tells of the page's fields, its cart and what is typed, now and whenever they change. Run again, it repeats the fields.
 * A form that was filled and is drawn anew with the same fields is told of, too: it may have lost its values.
 */
export const WATCH_SCRIPT = `
  if (window.tolvenarLookAgain) return window.tolvenarLookAgain();
  ${FIND_FIELDS}
  ${REMEMBER}
  ${READ_CART}
  var told = {};
  var known = new WeakSet();
  var waiting;
  var pause = 100;

  function tell(type, payload) {
    var message = JSON.stringify({ type: type, payload: payload });
    var isNews = payload && message !== told[type];
    if (isNews) window.ReactNativeWebView.postMessage(message);
    told[type] = message;
    return isNews;
  }

  function look() {
    waiting = undefined;
    var start = performance.now();
    tell('cartDetected', readCart());
    var fields = findFields();
    var isNews = tell('formDetected', { fields: fields.map(function (found) { return found.path; }) });
    var isDrawnAnew = fields.some(function (found) { return !known.has(found.element); });
    fields.forEach(function (found) { known.add(found.element); });
    if (isDrawnAnew && !isNews && Object.keys(memory().times).length) {
      window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'formRedrawn' }));
    }
    // However large the page and slow the phone, most of the time is the page's own.
    pause = Math.max(100, 9 * (performance.now() - start));
  }

  function capture(event) {
    var values = {};
    findFields().forEach(function (found) {
      var isWanted = /^(ContactDetails|AddressDetails.PostalAddress)/.test(found.path);
      if (isWanted && found.element.value) values[found.path] = found.element.value;
      if (event.isTrusted && found.element === event.target) memory().changed[found.key] = true;
    });
    // What a script types is no change of the consumer's. After one a form may lose its values again.
    var times = event.isTrusted ? memory().times : {};
    Object.keys(times).forEach(function (key) { times[key] = 1; });
    if (Object.keys(values).length) tell('valuesCaptured', values);
  }

  window.tolvenarLookAgain = function () {
    told.formDetected = undefined;
    look();
  };
  function lookSoon() { waiting = waiting || setTimeout(look, pause); }
  // A part of the page may open without a change to its elements.
  ['click', 'transitionend', 'animationend'].forEach(function (name) { document.addEventListener(name, lookSoon, true); });
  new MutationObserver(lookSoon).observe(document.documentElement, { childList: true, subtree: true, characterData: true });
  document.addEventListener('input', capture, true);
  document.addEventListener('change', capture, true);
  ['pointerdown', 'input'].forEach(function (deed) {
    document.addEventListener(deed, function (event) { if (event.isTrusted) filledLoads.set(0); }, true);
  });
  look();
`;

/** Source of `inWordsOf(found, value)`: the value as this field asks for it; nothing where it can't hold it. */
const SPELL = String.raw`
  function fits(field, text) {
    if (field.maxLength > 0 && field.maxLength < text.length) return false;
    try {
      return !field.pattern || new RegExp('^(?:' + field.pattern + ')$').test(text);
    } catch (error) {
      return true;
    }
  }

  // A field of type "number" holds nothing but digits, whatever its pattern.
  function choose(field, spellings) {
    var all = field.type === 'number' ? spellings.map(digitsOf) : spellings;
    return all.find(function (text) { return fits(field, text); }) || all[0];
  }

  function digitsOf(text) { return text.replace(/\D/g, ''); }

  function expiryFor(found, month, year) {
    var field = found.element;
    if (field.type === 'month') return year + '-' + month;
    var short = year.slice(-2);
    var hint = /\bmm(\s*[\/.-]?\s*)(yyyy|aaaa|yy|aa)\b/i.exec(field.placeholder + ' ' + found.label);
    var spellings = ['/', '', '-', ' / '].flatMap(function (between) {
      return [month + between + short, month + between + year];
    });
    // Other lengths say nothing.
    var lengths = [field.maxLength, field.max.length];
    var ofLength = spellings.filter(function (text) { return lengths.includes(text.length); });
    var asHinted = hint ? [month + hint[1] + (hint[2].length === 4 ? year : short)] : [];
    return choose(field, asHinted.concat(ofLength, spellings));
  }

  function nameFor(found, name) {
    var words = name.split(' ');
    var asked = found.names.join(' ') + ' ' + found.label;
    if (/cc-given-name|\b(first|given) name|prénom/i.test(asked)) return words[0];
    if (/cc-family-name|\b(last|family) name|surname|nom de famille/i.test(asked)) return words.slice(1).join(' ');
    return /cc-additional-name/.test(asked) ? undefined : name;
  }

  function monthName(month, language) {
    try {
      return new Date(2000, month - 1).toLocaleString(language, { month: 'long' }).toLowerCase();
    } catch (error) {
      return ''; // many pages misspell their language: "en_US"
    }
  }

  function isMonthNamed(text, month) {
    var letters = text.toLowerCase().replace(/[^\p{L}]/gu, '');
    return letters.length > 2 && ['en', 'fr', document.documentElement.lang || 'en'].some(function (language) {
      return monthName(month, language).startsWith(letters);
    });
  }

  // What an option reads counts before its value: some count their months from 0.
  function optionFor(found, value) {
    var options = Array.from(found.element.options);
    var isMonth = found.path === '${Field.CreditCardExpiryMonth}';
    var spellings = [value, found.path === '${Field.CreditCardExpiryYear}' ? value.slice(-2) : value];
    function reads(text) {
      var own = text.trim().toLowerCase();
      if (isMonth) return Number((/^\d+/.exec(own) || [])[0]) === Number(value) || isMonthNamed(own, Number(value));
      return spellings.some(function (each) { return each.toLowerCase() === own; });
    }
    var option = options.find(function (each) { return reads(each.text); }) || options.find(function (each) { return reads(each.value); }) ||
      // "Visa credit"
      options.find(function (each) { return each.text.trim().toLowerCase().startsWith(value.toLowerCase() + ' '); });
    return option && option.value;
  }

  function inWordsOf(found, value) {
    if (found.element.options) return optionFor(found, value);
    if (found.part) return value.slice(4 * found.part - 4, 4 * found.part);
    if (found.path === '${Field.CreditCardNumber}') return choose(found.element, [value, value.replace(/\d{4}(?=\d)/g, '$& ')]);
    if (found.path === '${Field.CreditCardExpiry}') return expiryFor(found, value.slice(0, 2), value.slice(-4));
    if (found.path === '${Field.CreditCardNameOnCard}') return nameFor(found, value);
    if (found.path !== '${Field.CreditCardExpiryYear}') return value;
    var isShort = /^(yy|aa)$/i.test(found.element.placeholder || found.label);
    return choose(found.element, isShort ? [value.slice(-2)] : [value, value.slice(-2)]);
  }
`;

const FILL = String.raw`
  var MOST_FILLS = 3;
  var filled = {};
  var ofCard = /^CreditCards/;
  var ofOneCard = /CreditCard\.(Number|Expiry|CCV)/;

  // Whatever the page's formatting has made of it.
  function bare(text) { return text.replace(/[^\p{L}\p{N}]/gu, '').toLowerCase(); }
  function holds(found, value) {
    var own = bare(found.element.value);
    if (found.path !== '${Field.CreditCardExpiry}') return own === bare(value);
    var digits = bare(values[found.path]);
    return [bare(value), digits, digits.slice(0, 2) + digits.slice(-2)].includes(own);
  }

  function isWanted(found) {
    var fills = memory();
    var value = !filled[found.key] && values[found.path] && inWordsOf(found, values[found.path]);
    if (!value || holds(found, value)) return false;
    if (isAsked && ofCard.test(found.path)) return true;
    if (fills.changed[found.key]) return false;
    // Beside another number this card's code would be wrong.
    var isOtherCard = Object.keys(fills.changed).some(function (key) { return ofOneCard.test(key); });
    if (isOtherCard && ofCard.test(found.path)) return false;
    // An address that the page has brought may be what the consumer has typed before.
    if (!ofCard.test(found.path) && !found.element.options && found.element.value) return false;
    var times = fills.times[found.key] || 0;
    return times === 0 || (times < MOST_FILLS && !found.element.value);
  }

  function write(found) {
    var field = found.element;
    var times = memory().times;
    filled[found.key] = true;
    times[found.key] = (times[found.key] || 0) + 1;
    if (found.path === NUMBER) keep('tolvenarGaveNumber', true);
    // Past whatever the page's own scripts have put in its place, so that they notice a change.
    Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value').set.call(field, inWordsOf(found, values[found.path]));
    field.dispatchEvent(new Event('input', { bubbles: true }));
    field.dispatchEvent(new Event('change', { bubbles: true }));
  }

  if (isAsked) {
    memory().times = {};
    filledLoads.set(0);
  }
  var isFirst = !Object.keys(memory().times).length;
  // Each field is looked for anew: the change before may have drawn the form again.
  var next = findFields().find(isWanted);
  if (next && isFirst) filledLoads.set(filledLoads.get() + 1);
  if (filledLoads.get() > MOST_FILLS) return;
  for (; next; next = findFields().find(isWanted)) write(next);
  if (isAsked) {
    var changed = memory().changed;
    Object.keys(changed).filter(function (key) { return ofCard.test(key); }).forEach(function (key) { delete changed[key]; });
  }
`;

/**
 * Fills what is missing. When the consumer has asked for it, all of the card's fields are written together; a fill by
 * itself leaves alone what they have changed, and gives up a form that keeps losing its values, be it by a load.
 */
export const fillScript = (values: AutofillValues, isAsked: boolean) =>
  `var values = ${JSON.stringify(values)}; var isAsked = ${isAsked};${FIND_FIELDS}${REMEMBER}${SPELL}${FILL}`;
