import { PellixField as Field } from '../model/PellixField';
import { kinds, otherCards, otherThings } from './fieldKinds';

/** Source of `findFields()`: the page's fields, each with its path and a name that outlives a new drawing of its form. */
export const FIND_FIELDS = String.raw`
  var kinds = ${JSON.stringify(kinds)};
  kinds.forEach(function (kind) {
    kind.says = new RegExp(kind.says);
    kind.code = kind.code && new RegExp(kind.code);
  });
  var otherCards = /${otherCards}/;
  var otherThings = /${otherThings}/;
  // "on", "off" and what sites invent name nothing, nor does "new-password", by which they keep browsers from filling.
  // A person's name may be the card holder's.
  var namesSomethingElse = /^((honorific|current|one|organization|street|address|postal|transaction|country|bday|tel)-.+|nickname|username|organization|country|language|bday|sex|url|photo|tel|email|impp)$/;

  function plain(text) {
    return text.normalize('NFD').replace(/[\u0300-\u036f]/g, '').replace(/([a-z])([A-Z])/g, '$1 $2')
      .toLowerCase().replace(/[\s_.,:*'’\[\]-]+/g, ' ').trim();
  }

  // A trap for robots, or a helper of the page's own. Behind a list may be one that people see, and a part of the page
  // that is closed may open.
  function isUnseen(field) {
    if (field.options || !field.getClientRects().length) return false;
    var box = field.getBoundingClientRect();
    return field.getAttribute('aria-hidden') === 'true' || field.offsetWidth < 8 || field.offsetHeight < 8 ||
      box.right < -1000 || box.bottom + window.scrollY < -1000 ||
      (field.tabIndex < 0 && window.getComputedStyle(field).opacity === '0');
  }

  function textOf(part, field) {
    return part.textContent.replace(field.textContent, ' ').replace(/\s+/g, ' ').trim();
  }

  function labelOf(field) {
    return Array.from(field.labels || [])
      .concat((field.getAttribute('aria-labelledby') || '').split(/\s+/).map(function (id) { return id && document.getElementById(id); }))
      .map(function (label) { return label ? textOf(label, field) : ''; })
      .concat(field.getAttribute('aria-label'))
      .filter(Boolean).join(' | ') || field.title;
  }

  var someField = 'input:not([type=hidden]), select';

  // What stands in a part of the page with this field alone, or else right before it.
  function textAround(field) {
    var part = field;
    for (; part.parentElement && part.parentElement.querySelectorAll(someField).length < 2; part = part.parentElement) {
      var text = textOf(part.parentElement, field);
      if (text) return text.slice(0, 80);
    }
    var before = part;
    for (var steps = 0; before && steps < 8; steps++) {
      if (!before.contains(field)) {
        if (before.matches && (before.matches(someField) || before.querySelector(someField))) return '';
        if (before.textContent && before.textContent.trim()) return textOf(before, field).slice(-80);
      }
      before = before.previousSibling || before.parentElement;
    }
    return '';
  }

  // What heads its group of fields, or its part of the page if that has a field or two: a card that pays has more.
  function headingsOf(field) {
    var group = field.closest('fieldset');
    var part = field;
    while (part.nodeName !== 'FORM' && part.parentElement && part.parentElement.querySelectorAll(someField).length < 3) part = part.parentElement;
    return [group && group.querySelector('legend'), part.querySelector('h1, h2, h3, h4, h5, h6')].map(function (heading) {
      return heading ? heading.textContent : '';
    });
  }

  function pointsOf(kind, texts) {
    function count(words, text) { return words && words.test(text) ? 1 : 0; }
    // Of an address and the like the label alone tells.
    if (!/^CreditCards/.test(kind.path)) return 2 * count(kind.says, texts.label || texts.hint);
    var own = count(kind.says, texts.label) + count(kind.says, texts.hint) + count(kind.code, texts.code);
    return 2 * own + count(kind.says, texts.around);
  }

  function isOfAnother(field, texts) {
    var own = [texts.label, texts.hint, texts.code, texts.around];
    var form = field.form;
    var above = headingsOf(field).concat(form ? ['id', 'name', 'aria-label'].map(function (name) { return form.getAttribute(name) || ''; }) : []);
    return otherThings.test(own.join(' | ')) || own.concat(above.map(plain)).some(function (text) {
      // "Credit card, debit card or gift card" means the card that pays, too.
      return otherCards.test(text) && !/credit|debit|visa|mastercard/.test(text);
    });
  }

  function kindOf(field, names, texts) {
    var named = kinds.find(function (kind) {
      return (kind.names || '').split(' ').some(function (name) { return name && names.includes(name); });
    });
    if (named) return { path: named.path, billingPath: named.billingPath, isNamed: true };
    if (names.some(function (name) { return namesSomethingElse.test(name); })) return {};
    // What a field shows is as long as what it takes.
    var size = /^(mm|(yy|aa){1,2})$/.test(texts.hint) ? 2 : field.maxLength;
    var most = 0;
    var best = kinds.reduce(function (best, kind) {
      var points = size > 0 && size < kind.least ? 0 : pointsOf(kind, texts);
      if (points <= most || kind.path === best.path) return best;
      most = points;
      return kind;
    }, {});
    return /^CreditCards/.test(best.path) && isOfAnother(field, texts) ? {} : best;
  }

  function describe(field) {
    var names = (field.getAttribute('autocomplete') || '').toLowerCase().split(/\s+/);
    var label = labelOf(field);
    var options = Array.from(field.options || []);
    // No other list reaches years ahead.
    var hasYearsAhead = options.some(function (option) { return Number(option.text) > new Date().getFullYear() + 2; });
    var hint = field.placeholder || (hasYearsAhead ? 'year' : options.slice(0, 1).map(function (option) { return option.text.trim(); }).join());
    var around = label ? '' : textAround(field);
    var kind = kindOf(field, names, {
      label: plain(label),
      hint: plain(hint),
      around: plain(around),
      code: plain([field.name, field.id, names.join(' ')].join(' | ')),
    });
    var isBilling = names.includes('billing') || /billing|facturation/i.test(label || hint);
    var path = (isBilling && kind.billingPath) || kind.path;
    // A choice of months or years under one label for both.
    if (field.options && path === '${Field.CreditCardExpiry}') {
      var hasYears = options.some(function (option) { return option.text.replace(/\D/g, '') > 12; });
      path = hasYears ? '${Field.CreditCardExpiryYear}' : '${Field.CreditCardExpiryMonth}';
    }
    // Some sites hide the security code as it is typed.
    var isImpossible = field.type === 'password' ? path !== '${Field.CreditCardCCV}' : field.options && /Number$|CCV|NameOnCard/.test(path);
    return { element: field, path: isImpossible ? null : path, label: label || hint || around, names: names, beside: kind.beside, isNamed: kind.isNamed };
  }

  // A number in four fields: each takes its part.
  function splitNumber(found, place, all) {
    if (found.path !== '${Field.CreditCardNumber}' || found.element.maxLength !== 4 || found.part) return;
    var parts = all.slice(place, place + 4).filter(function (part) {
      return part.element.maxLength === 4 && (!part.path || part.path === found.path);
    });
    if (parts.length < 4) found.path = null;
    else parts.forEach(function (part, count) { Object.assign(part, { path: found.path, beside: found.beside, isNamed: found.isNamed, part: count + 1 }); });
  }

  // A date with a day, such as that of a birth, is no card's expiry.
  function hasDay(all, place) {
    return [all[place - 1], /Year/.test(all[place].path) ? all[place - 2] : all[place + 1]].some(function (other) {
      return other && /^(day|jour|dd|jj)$/i.test(other.label);
    });
  }

  function plainness(found) { return found.isNamed ? 2 : found.beside ? 0 : 1; }

  function isCertain(found, place, all) {
    var form = all.filter(function (other) { return other.element.form === found.element.form; });
    function has(path) {
      if (form.some(function (other) { return other.path && other.path.startsWith(path); })) return true;
      // A form may have taken the number before it asks for the rest.
      var isLaterStep = path === '${Field.CreditCardNumber}' && (window.tolvenarFills || {}).hasNumber;
      return isLaterStep && has('${Field.CreditCardCCV}') && has('${Field.CreditCardExpiry}');
    }
    if (found.beside && !found.beside.every(has)) return false;
    if (/Expiry/.test(found.path)) return found.isNamed || !hasDay(all, place);
    if (found.path !== '${Field.CreditCardNumber}') return true;
    // Where another open field says it more plainly, this is of another card. And some sign in with a card's number.
    return !form.some(function (other) {
      var isPassword = other.element.type === 'password' && !other.path;
      var isOpen = other.element.getClientRects().length >= found.element.getClientRects().length;
      return other.path === found.path ? isOpen && plainness(other) > plainness(found) : isPassword && !has('${Field.CreditCardExpiry}');
    });
  }

  function findFields() {
    var all = Array.from(document.querySelectorAll('input, select'))
      .filter(function (field) { return !/^(hidden|checkbox|radio|submit|button|file)$/.test(field.type) && !isUnseen(field); })
      .map(describe);
    all.forEach(splitNumber);
    // Twice, since what a field leans on may go itself.
    [1, 2].forEach(function () {
      all.filter(function (found, place) { return !isCertain(found, place, all); }).forEach(function (found) { found.path = null; });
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
