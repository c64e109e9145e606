import { PellixField as Field } from '../model/PellixField';
import { kinds, otherNumbers, otherThings, otherTitles } from './fieldKinds';
import { FIELD_TEXTS } from './fieldTexts';

/**
 * Source of `findFields()`: the page's fields, each with its path and a name that outlives a new drawing of its form.
 * Each field is weighed by what it says, and then its form is looked at as a whole. Needs `recall` beside it.
 */
export const FIND_FIELDS = String.raw`
  ${FIELD_TEXTS}
  var kinds = ${JSON.stringify(kinds)};
  kinds.forEach(function (kind) {
    kind.says = new RegExp(kind.says);
    kind.code = kind.code && new RegExp(kind.code);
  });
  var otherNumbers = new RegExp(${JSON.stringify(otherNumbers)});
  var otherTitles = new RegExp(${JSON.stringify(otherTitles)});
  var otherThings = new RegExp(${JSON.stringify(otherThings)});

  var NUMBER = '${Field.CreditCardNumber}';
  var CODE = '${Field.CreditCardCCV}';
  var HOLDER = '${Field.CreditCardNameOnCard}';
  var TYPE = '${Field.CreditCardType}';
  var EXPIRY = '${Field.CreditCardExpiry}';
  var MONTH = '${Field.CreditCardExpiryMonth}';
  var YEAR = '${Field.CreditCardExpiryYear}';
  function isOfCard(found) { return /^CreditCards/.test(found.path); }
  function isOfDate(found) { return [EXPIRY, MONTH, YEAR].includes(found.path); }

  // In a part of the page that is closed, and may open.
  function isClosed(field) {
    // Under another screen the whole page may have no place.
    if (!document.documentElement.getClientRects().length) return false;
    if (!field.getClientRects().length || field.closest('details:not([open])')) return true;
    if (window.getComputedStyle(field).visibility === 'hidden') return true;
    // The body cuts nothing off: the window scrolls in its place.
    for (var part = field.parentElement; part && part !== document.body; part = part.parentElement) {
      if (part.offsetHeight === 0 && window.getComputedStyle(part).overflowY === 'hidden') return true;
    }
    return false;
  }

  // Nobody ever sees it: a trap for robots, or a helper of the page's own. Behind a list there may be one that people see.
  function isTrap(field) {
    if (field.options || !field.getClientRects().length) return false;
    var box = field.getBoundingClientRect();
    if (box.width < 8 || box.height < 8 || box.right < -1000 || box.bottom + window.scrollY < -1000) return true;
    if (field.getAttribute('aria-hidden') === 'true') return true;
    // One that the keyboard reaches may lie over its own drawing.
    for (var part = field; part && field.tabIndex < 0; part = part.parentElement) {
      if (window.getComputedStyle(part).opacity === '0') return true;
    }
    return false;
  }

  function pointsOf(kind, texts) {
    function count(words, text) { return words && words.test(text) ? 1 : 0; }
    // Of an address and the like the label alone tells.
    if (!isOfCard(kind)) return 2 * count(kind.says, texts.label || texts.hint);
    var own = count(kind.says, texts.label) + count(kind.says, texts.hint) + count(kind.code, texts.code);
    return 2 * own + count(kind.says, texts.around);
  }

  // "on", "off" and what sites invent name nothing, nor does "new-password", by which they keep browsers from filling.
  // A person's name may be the card holder's.
  var namesSomethingElse = /^((honorific|current|one|organization|street|address|postal|transaction|country|bday|tel)-.+|nickname|username|organization|country|language|bday|sex|url|photo|tel|email|impp)$/;

  function kindOf(field, names, texts) {
    var named = kinds.find(function (kind) {
      return (kind.names || '').split(' ').some(function (name) { return name && names.includes(name); });
    });
    if (named) return named;
    if (names.some(function (name) { return namesSomethingElse.test(name); })) return {};
    // What a field shows is as long as what it takes.
    var size = /^(mm|(yy|aa){1,2})$/.test(texts.hint) ? 2 : field.maxLength;
    var most = 0;
    return kinds.reduce(function (best, kind) {
      var points = size > 0 && size < kind.least ? 0 : pointsOf(kind, texts);
      if (points <= most || kind.path === best.path) return best;
      most = points;
      return kind;
    }, {});
  }

  function pathOf(field, names, texts, kind) {
    var isBilling = names.includes('billing') || /billing|facturation|card ?(holder|owner)|titulaire/.test(texts.label || texts.hint);
    if (isBilling && kind.billingPath) return kind.billingPath;
    // Some sites hide the security code as it is typed.
    if (field.type === 'password') return kind.path === CODE ? CODE : null;
    if (field.options && [NUMBER, CODE, HOLDER].includes(kind.path)) return null;
    if (kind.path !== EXPIRY) return kind.path;
    // One text may stand above two fields or lists.
    if (field.options && isOfYears(field)) return YEAR;
    return field.options || field.maxLength === 2 || field.max === '12' ? MONTH : EXPIRY;
  }

  function describe(field) {
    var names = (field.getAttribute('autocomplete') || '').toLowerCase().split(/\s+/);
    var texts = textsOf(field);
    var kind = kindOf(field, names, texts);
    var found = {
      element: field,
      names: names,
      label: texts.asWritten,
      says: texts.label || texts.around,
      path: pathOf(field, names, texts, kind),
      isNamed: names.some(function (name) { return name.startsWith('cc-'); }),
      isVague: kind.isVague,
    };
    if (!found.isNamed) doubt(found, [texts.label, texts.hint, texts.code, texts.around]);
    if (field.readOnly && field.defaultValue) found.path = null;
    if ((found.path || found.isOther) && isTrap(field)) found.path = found.isOther = null;
    found.isClosed = (found.path || field.type === 'password') && isClosed(field);
    return found;
  }

  // It may be of a card that pays nothing, or of no card at all.
  function doubt(found, texts) {
    function isOther(text) {
      // "Credit card, debit card or gift card" means the card that pays, too.
      return otherNumbers.test(text) && !/credit|debit|visa|mastercard|payment|card.*(\/| or | and | ou ).*card/.test(text);
    }
    if (!isOfCard(found) && !texts.some(isOther)) return;
    var titles = titlesOf(found.element);
    var all = texts.concat(titles);
    found.isOther = all.some(isOther);
    found.isVague = found.isVague || titles.some(function (title) { return otherTitles.test(title); });
    if (found.isOther || otherThings.test(all.join(' | '))) found.path = null;
  }

  // A number in four fields: each takes its part.
  function splitNumber(found, place, all) {
    if (found.path !== NUMBER || found.element.maxLength !== 4 || found.part) return;
    var parts = all.slice(place, place + 4).filter(function (part) {
      return part.element.maxLength === 4 && (!part.path || part.path === NUMBER);
    });
    if (parts.length < 4) found.path = null;
    else parts.forEach(function (part, count) { Object.assign(part, { path: NUMBER, part: count + 1, isVague: found.isVague }); });
  }

  // A date with a day, such as that of a birth, is no card's. One text may stand above two fields, and be about both.
  function dropOtherDates(found, place, all) {
    if (!isOfDate(found) || found.isNamed) return;
    var before = all[place - 1];
    var neighbours = [before, found.path === YEAR ? all[place - 2] : all[place + 1]];
    var hasDay = neighbours.some(function (other) { return other && /^(day|jour|dd|jj)$/i.test(other.label); });
    if (hasDay || (!found.says && before && otherThings.test(before.says))) found.path = null;
  }

  // Below one text for both, the year has none of its own.
  function addYear(found, place, all) {
    var next = all[place + 1];
    var isFree = next && !next.path && !next.isOther;
    if (found.path === MONTH && isFree && [2, 4].includes(next.element.maxLength)) next.path = YEAR;
  }

  function dropClosedTwins(found, place, form) {
    var isTwin = form.some(function (other) { return other.path === found.path && !other.isClosed; });
    if (found.isClosed && isTwin) found.path = null;
  }

  function isNumber(found) { return found.path === NUMBER && !(found.part > 1); }

  // Date and code stand below the number that they belong to, be it a card's or a passport's. Above the first card's
  // number may stand what isn't asked for below it.
  function findOwners(form) {
    function sortOf(found) { return isOfDate(found) ? EXPIRY : found.path; }
    var owner;
    form.forEach(function (found) {
      if (found.isOther || isNumber(found)) owner = found;
      found.owner = owner;
    });
    var first = form.find(isNumber);
    var below = form.filter(function (found) { return found.owner === first; }).map(sortOf);
    form.forEach(function (found) {
      if (!found.owner && !below.includes(sortOf(found))) found.owner = first;
    });
  }

  // A card that pays is asked for with its date, or alone.
  function pays(number, form) {
    var own = form.filter(function (found) { return found.owner === number; });
    var code = own.find(function (found) { return found.path === CODE; });
    if (number.isNamed) return true;
    if (own.some(isOfDate)) return code || !number.isVague;
    // Some sign in with a card's number.
    var isSignIn = form.some(function (found) { return found.element.type === 'password' && !found.path && !found.isClosed; });
    var isOtherDated = form.some(function (found) { return isOfDate(found) && found.owner && isNumber(found.owner); });
    return !number.isVague && !isOtherDated && !isSignIn && !(code && code.isVague);
  }

  // What is closed waits until it opens, unless it has had its turn. A list may lie behind one that the page draws.
  function isReady(found) { return !found.isClosed || found.element.options || found.element.value; }

  function judge(form) {
    form.forEach(dropClosedTwins);
    findOwners(form);
    var paying = form.filter(function (found) { return isNumber(found) && isReady(found) && pays(found, form); });
    var hasNumber = form.some(isNumber);
    // It may have taken the number before it asks for the rest.
    var isLaterStep = !hasNumber && recall('tolvenarGaveNumber') && form.some(isOfDate) && form.some(function (found) { return found.path === CODE; });

    function mayStandAbove(found) { return [HOLDER, TYPE].includes(found.path); }
    form.filter(isOfCard).forEach(function (found) {
      var next = form.slice(form.indexOf(found)).find(function (other) { return !mayStandAbove(other); });
      var isAbove = mayStandAbove(found) && paying.includes(next);
      // The rest may lie in a frame of the company that takes the payment.
      var isFramed = found.path === HOLDER && !hasNumber && (found.element.form || document).querySelector('iframe');
      var isWanted = paying.includes(found.owner) || isAbove || isFramed || (isLaterStep && !found.owner);
      if (!isWanted || !isReady(found)) found.path = null;
    });
  }

  function findFields() {
    readPage();
    var all = fields
      .filter(function (field) { return !/^(checkbox|radio|submit|button|file)$/.test(field.type); })
      .map(describe);
    [splitNumber, dropOtherDates, addYear].forEach(function (step) { all.forEach(step); });
    new Set(all.map(function (found) { return found.element.form; })).forEach(function (form) {
      judge(all.filter(function (found) { return found.element.form === form; }));
    });
    var seen = {};
    return all.filter(function (found) {
      if (!found.path) return false;
      seen[found.path] = (seen[found.path] || 0) + 1;
      found.key = found.path + ' ' + seen[found.path];
      return true;
    });
  }
`;
