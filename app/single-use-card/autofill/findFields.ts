import { PellixField as Field } from '../model/PellixField';

interface Kind {
  /** What its `autocomplete` may say. */
  names?: string;
  /** What its label may say, in English or French. */
  label: string;
  path: string | null;
  billingPath?: string;
  /** The label says it of a card only beside the card's number: other codes and dates read the same. */
  isBesideNumber?: boolean;
}

/** The first that fits counts. */
const kinds: Kind[] = [
  {
    names: 'cc-name cc-given-name cc-additional-name cc-family-name',
    label: 'name on (the )?card|card ?holder|titulaire de la carte|nom .*sur la carte',
    path: Field.CreditCardNameOnCard,
  },
  {
    names: 'cc-csc',
    label:
      'security code|verification (code|value)|\\b(cvv|cvc|ccv|csc|cvn)|code de (sécurité|vérification)|cryptogramme',
    path: Field.CreditCardCCV,
    isBesideNumber: true,
  },
  { names: 'cc-number', label: 'card number|numéro de (la )?carte', path: Field.CreditCardNumber },
  {
    names: 'cc-exp',
    label: '\\b(mm|month|mois) ?[/-] ?(yy|aa|year|année)',
    path: Field.CreditCardExpiry,
    isBesideNumber: true,
  },
  {
    names: 'cc-exp-month',
    label: 'expir.*(month|mois)|(month|mois).*expir|^(month|mois|mm)$',
    path: Field.CreditCardExpiryMonth,
    isBesideNumber: true,
  },
  {
    names: 'cc-exp-year',
    label: 'expir.*(year|année)|(year|année).*expir|^(year|année|yyyy|yy|aaaa|aa)$',
    path: Field.CreditCardExpiryYear,
    isBesideNumber: true,
  },
  { label: 'expir|valid thru', path: Field.CreditCardExpiry, isBesideNumber: true },
  {
    names: 'cc-type',
    label: 'card type|type de carte',
    path: Field.CreditCardType,
    isBesideNumber: true,
  },
  { names: 'email', label: 'e-?mail|courriel', path: Field.EmailAddress },
  { names: 'tel-country-code', label: 'country code', path: Field.MobileCountryCode },
  { names: 'tel tel-national', label: 'mobile|phone', path: Field.MobileNumber },
  {
    names: 'postal-code',
    label: 'post ?code|postal code|\\bzip\\b|code postal',
    path: Field.PostalPostCode,
    billingPath: Field.BillingPostCode,
  },
  {
    names: 'address-level2',
    label: '\\b(city|suburb|town|ville)\\b',
    path: Field.PostalSuburb,
    billingPath: Field.BillingSuburb,
  },
  {
    names: 'address-level1',
    label: '\\b(state|province|county)\\b',
    path: Field.PostalAdministrativeArea,
    billingPath: Field.BillingAdministrativeArea,
  },
  {
    names: 'country country-name',
    label: '\\b(country|pays)\\b',
    path: Field.PostalCountry,
    billingPath: Field.BillingCountry,
  },
  {
    names: 'address-line2',
    label: 'line 2|apartment|appartement',
    path: null,
    billingPath: Field.BillingAddressLine2,
  },
  {
    names: 'address-line1 street-address',
    label: 'address|street|adresse',
    path: Field.PostalAddressLine1,
    billingPath: Field.BillingAddressLine1,
  },
];

/** Source of `findFields()`: the page's fields, each with its path and a name that outlives a new drawing of its form. */
export const FIND_FIELDS = String.raw`
  var kinds = ${JSON.stringify(kinds)};
  var ofAnotherCard = /(gift|loyalty|rewards?|member(ship)?|\b(id|identity|health|medicare|concession|student|library|club))[\s_-]?card|carte[\s-](cadeau|de fid|d.identité|d.assurance|d.étudiant|santé)/i;
  // "on", "off" and what sites invent name nothing.
  var namesSomething = /^((cc|honorific|given|additional|family|new|current|one|organization|street|address|postal|transaction|country|bday|tel)-.+|name|nickname|username|organization|country|language|bday|sex|url|photo|tel|email|impp)$/;

  function labelOf(field) {
    var own = Array.from(field.labels || [])
      .map(function (each) { return each.textContent.replace(field.textContent, ''); })
      .concat(field.getAttribute('aria-label') || '')
      .concat((field.getAttribute('aria-labelledby') || '').split(/\s+/).map(function (id) {
        var label = id && document.getElementById(id);
        return label ? label.textContent : '';
      }))
      .join(' ').replace(/\s+/g, ' ').trim();
    var first = field.options && field.options[0];
    return own || field.placeholder || (first ? first.text.trim() : '');
  }

  // A date with a day, such as that of a birth, is no card's expiry.
  function hasDay(all, place) {
    var around = [all[place - 1], /Year/.test(all[place].path) ? all[place - 2] : all[place + 1]];
    return (
      /\b(dd|jj)\b|birth|naissance/i.test(all[place].label + ' ' + all[place].element.placeholder) ||
      around.some(function (other) { return other && /^(day|jour|dd|jj)$/i.test(other.label); })
    );
  }

  function kindOf(field, names, label) {
    if (names.some(function (name) { return namesSomething.test(name); })) {
      var named = kinds.find(function (kind) {
        return (kind.names || '').split(' ').some(function (name) { return name && names.includes(name); });
      });
      return named && { path: named.path, billingPath: named.billingPath };
    }
    var group = field.closest('fieldset');
    var legend = group && group.querySelector('legend');
    var form = field.form;
    var about = [label, field.placeholder, field.name, field.id, legend ? legend.textContent : '']
      .concat(form ? [form.getAttribute('id'), form.getAttribute('name'), form.getAttribute('aria-label')] : [])
      .join(' ');
    if (ofAnotherCard.test(about)) return undefined;
    return kinds.find(function (kind) { return new RegExp(kind.label, 'i').test(label); });
  }

  function describe(field) {
    var names = (field.getAttribute('autocomplete') || '').toLowerCase().split(/\s+/);
    var label = labelOf(field);
    var kind = kindOf(field, names, label) || {};
    var isBilling = names.includes('billing') || /billing|facturation/i.test(label);
    var path = (isBilling && kind.billingPath) || kind.path;
    // A choice of months or years under one label for both.
    if (field.options && path === '${Field.CreditCardExpiry}') {
      var hasYears = Array.from(field.options).some(function (option) { return /20\d\d/.test(option.text); });
      path = hasYears ? '${Field.CreditCardExpiryYear}' : '${Field.CreditCardExpiryMonth}';
    }
    // Some sites hide the security code as it is typed.
    if (field.type === 'password' && path !== '${Field.CreditCardCCV}') path = null;
    return { element: field, path: path, label: label, names: names, isBesideNumber: kind.isBesideNumber };
  }

  function findFields() {
    var all = Array.from(document.querySelectorAll('input, select'))
      .filter(function (field) { return !/^(hidden|checkbox|radio|submit|button|file)$/.test(field.type); })
      .map(describe);
    var seen = {};
    return all.filter(function (found, place) {
      if (!found.path) return false;
      if (found.isBesideNumber && /Expiry/.test(found.path) && hasDay(all, place)) return false;
      var hasNumber = all.some(function (other) {
        return other.path === '${Field.CreditCardNumber}' && other.element.form === found.element.form;
      });
      if (found.isBesideNumber && !hasNumber) return false;
      seen[found.path] = (seen[found.path] || 0) + 1;
      found.key = found.path + ' ' + seen[found.path];
      return true;
    });
  }
`;
