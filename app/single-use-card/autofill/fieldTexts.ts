/**
 * Source of `textsOf(field)` and `titlesOf(field)`: what a field says of itself, and what stands above it. In small
 * letters without accents, hyphens and full stops: "E-mail" is "e mail", and "cardNumber" is "card number".
 */
export const FIELD_TEXTS = String.raw`
  var someField = 'input:not([type=hidden]), select';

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

  function hintOf(field) {
    if (!field.options) return field.placeholder;
    var options = Array.from(field.options);
    // No other list reaches years ahead.
    var isOfYears = options.some(function (option) { return Number(option.text) > new Date().getFullYear() + 2; });
    return isOfYears ? 'year' : options.length ? options[0].text.trim() : '';
  }

  // What stands in a part of the page with this field alone, or else right before it.
  function textAround(field) {
    var part = field;
    for (; part.parentElement && part.parentElement.querySelectorAll(someField).length < 2; part = part.parentElement) {
      var text = textOf(part.parentElement);
      if (text) return text.slice(0, 80);
    }
    var before = part;
    for (var steps = 0; before && steps < 8; steps++) {
      if (!before.contains(field)) {
        if (before.matches && (before.matches(someField) || before.querySelector(someField))) return '';
        if (before.textContent && before.textContent.trim()) return textOf(before).slice(-80);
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
    var parts = Array.from(document.querySelectorAll('h1, h2, h3, h4, h5, h6, legend, button, a, ' + someField));
    var above = parts[parts.indexOf(field) - 1];
    var legend = field.closest('fieldset') && field.closest('fieldset').querySelector('legend');
    return [above && /^(H\d|LEGEND)$/.test(above.nodeName) && above, legend]
      .map(function (title) { return title ? title.textContent : ''; })
      .concat(field.form ? ['id', 'name', 'aria-label'].map(function (name) { return field.form.getAttribute(name); }) : [])
      .map(plain).filter(Boolean);
  }
`;
