/**
 * Source of `textsOf(field)` and `titlesOf(field)`: what a field says of itself, and what stands above it. In small
 * letters without accents, hyphens and full stops: "E-mail" is "e mail", and "cardNumber" is "card number".
 */
export const FIELD_TEXTS = String.raw`
  var someField = 'input:not([type=hidden]), select';
  // Of the page as it is now: all its fields, and what may stand between a heading and them.
  var fields = [];
  var marks = [];
  function readPage() {
    fields = Array.from(document.querySelectorAll(someField));
    marks = Array.from(document.querySelectorAll('h1, h2, h3, h4, h5, h6, legend, button, a, ' + someField));
  }

  function plain(text) {
    return (text || '').normalize('NFD').replace(/[\u0300-\u036f]/g, '').replace(/([a-z])([A-Z])/g, '$1 $2')
      .toLowerCase().replace(/[\s_.,:*$'’\[\]-]+/g, ' ').trim();
  }

  // What lists offer is no word about them.
  function textOf(part) {
    return Array.from(part.querySelectorAll ? part.querySelectorAll('select') : []).reduce(function (text, list) {
      return text.replace(list.textContent, ' ');
    }, part.textContent).replace(/\s+/g, ' ').trim();
  }

  function labelOf(field) {
    return Array.from(field.labels || [])
      .concat((field.getAttribute('aria-labelledby') || '').split(/\s+/).map(function (id) { return id && document.getElementById(id); }))
      .map(function (label) { return label ? textOf(label) : ''; })
      .concat(field.getAttribute('aria-label'))
      .filter(Boolean).join(' | ') || field.title;
  }

  // No other list reaches years ahead. Where "26" is short for a year, none goes before.
  function isOfYears(list) {
    var thisYear = new Date().getFullYear();
    var numbers = Array.from(list.options).map(function (option) { return Number(option.text); }).filter(Boolean);
    var century = numbers[0] < 100 && numbers[0] >= thisYear % 100 - 1 ? thisYear - thisYear % 100 : 0;
    return numbers.some(function (number) { return century + number > thisYear + 2; });
  }

  function hintOf(field) {
    if (!field.options) return field.placeholder;
    return isOfYears(field) ? 'year' : field.options.length ? field.options[0].text.trim() : '';
  }

  // What stands in a part of the page with this field alone, or else right before it.
  function textAround(field) {
    var place = fields.indexOf(field);
    var earlier = fields[place - 1];
    var later = fields[place + 1];
    var part = field;
    for (; part.parentElement && !part.parentElement.contains(earlier) && !part.parentElement.contains(later); part = part.parentElement) {
      var text = textOf(part.parentElement);
      if (text) return text.slice(0, 80);
    }
    var before = part;
    for (var steps = 0; before && steps < 8; steps++) {
      if (!before.contains(field)) {
        if (before.contains(earlier)) return '';
        // A stroke between two fields says nothing.
        if (/[^\s\/|–-]/.test(before.textContent || '')) return textOf(before).slice(-80);
      }
      before = before.previousSibling || before.parentElement;
    }
    return '';
  }

  function textsOf(field) {
    var label = labelOf(field);
    var hint = hintOf(field);
    var around = label ? '' : textAround(field);
    return {
      label: plain(label),
      hint: plain(hint),
      around: plain(around),
      // What its developers call it.
      code: plain([field.name, field.id, field.getAttribute('autocomplete')].join(' | ')),
      asWritten: label || hint || around,
    };
  }

  // The heading right above it, and what its group of fields and its form are called.
  function titlesOf(field) {
    var above = marks[marks.indexOf(field) - 1];
    var legend = field.closest('fieldset') && field.closest('fieldset').querySelector('legend');
    return [above && /^(H\d|LEGEND)$/.test(above.nodeName) && above, legend]
      .map(function (title) { return title ? title.textContent : ''; })
      .concat(field.form ? ['id', 'name', 'aria-label'].map(function (name) { return field.form.getAttribute(name); }) : [])
      .map(plain).filter(Boolean);
  }
`;
