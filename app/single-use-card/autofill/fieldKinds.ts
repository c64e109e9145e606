import { PellixField as Field } from '../model/PellixField';

/** What a shop's form may ask for, and by which words it is known. */
interface Kind {
  path: string | null;
  billingPath?: string;
  /** What its `autocomplete` may say. */
  names?: string;
  /** What people read at it, in English or French: small letters without accents, hyphens and full stops. */
  says: string;
  /** What its developers call it, in the same spelling. */
  code?: string;
  /** As many characters it has to take. */
  least?: number;
  /** The words mean a card only where the form has these, too. */
  beside?: string[];
}

const beside = [Field.CreditCardNumber];
/** What may stand before "card number" and still mean the card that pays. */
const knownWords =
  'credit|debit|bank|payment|visa|mastercard|amex|express|card|number|digit|enter|your|the|a|or|new|long|valid|required';

/** The kind with the most points counts, and the first of equals. */
export const kinds: Kind[] = [
  {
    path: Field.CreditCardNameOnCard,
    names: 'cc-name cc-given-name cc-additional-name cc-family-name',
    says: 'name\\b.*\\bon (the |your |credit |debit |bank |payment |or )*card|card ?(holder|owner)|\\btitulaire|nom .*sur la carte',
  },
  {
    path: Field.CreditCardCCV,
    names: 'cc-csc',
    says: '(security|sec|verification|validation|signature) (code|value|number|no\\b|#|digits)|card (code|id\\b|identification)|cvv|cvc|\\b(ccv|csc|cvn|cvd|cid)|digit code|digits on (the )?(back|signature)|(code|numero) de (securite|verification|validation)|cryptogramme',
    code: 'cvv|cvc|ccv|csc|cvn|cvd|\\bcv ?(2|num)|\\bc?cid\\b|(security|verification|sec) ?(code|value|num)|card ?(code|verification)',
    least: 3,
    beside,
  },
  // An unknown word before it may name a card that pays nothing, such as the shop's own.
  {
    path: Field.CreditCardNumber,
    says: `\\b(?!(${knownWords})\\b)[a-z]+ card (number|no\\b|#)`,
    beside: [Field.CreditCardCCV, Field.CreditCardExpiry],
  },
  {
    path: Field.CreditCardNumber,
    names: 'cc-number',
    says: '\\b(credit|debit|master)?card ?(number|num\\b|no\\b|nr\\b|#)|^(credit|debit|credit or debit|bank|payment) card$|n(umero|°|o) de (la |votre )?carte',
  },
  {
    path: Field.CreditCardNumber,
    says: '^(card|number|account number|numero)$|number on (the |your )?card|([\\dx•·]{4} ?){4}',
    code: '(card|\\bcc) ?(num|no\\b|nr\\b|nbr)|\\bccn\\b|(credit|debit) ?card \\||^(card|number|pan|acc(oun)?t ?num(ber)?) \\|',
    beside: [Field.CreditCardCCV, Field.CreditCardExpiry],
  },
  {
    path: Field.CreditCardExpiryMonth,
    names: 'cc-exp-month',
    says: '^(?!.*(year|yy|annee|aa\\b)).*(\\bexp(ir.*)?\\b.*(month|mois|mm)|(month|mois).*\\bexp|^(select |choose |a )*(month|mois|mm)$)',
    code: '^(?!.*(year|yy)).*((exp|\\bcc|card).*month|exp ?(mm|mo|m)\\b|month.*exp|^month\\b)',
    beside,
  },
  {
    path: Field.CreditCardExpiryYear,
    names: 'cc-exp-year',
    says: '^(?!.*(month|mois|mm)).*(\\bexp(ir.*)?\\b.*(year|annee|yy|aa\\b)|(year|annee).*\\bexp|^(select |choose |a )*(year|annee|yyyy|yy|aaaa|aa)$)',
    code: '^(?!.*(month|mm)).*((exp|\\bcc|card).*year|exp ?(yy|yr|y)\\b|year.*exp|^year\\b)',
    beside,
  },
  {
    path: Field.CreditCardExpiry,
    names: 'cc-exp',
    says: '\\bexpir|\\bexp\\b|(valid|good) (thru|through|until|to)\\b|fin de validite|echeance|\\b(mm|month|mois)\\W{0,3}(yy|aa|year|annee)',
    code: '^(?!.*(month|year|\\b(mm|yy|mo|yr|m|y)\\b)).*(exp(ir|\\b|date)|valid ?thru)|exp ?my|mm ?yy|month.*year',
    least: 4,
    beside,
  },
  { path: Field.CreditCardType, names: 'cc-type', says: 'card type|type de carte', beside },
  { path: Field.EmailAddress, names: 'email', says: 'e ?mail|courriel' },
  { path: Field.MobileCountryCode, names: 'tel-country-code', says: 'country code' },
  { path: Field.MobileNumber, names: 'tel tel-national', says: 'mobile|phone' },
  {
    path: Field.PostalPostCode,
    billingPath: Field.BillingPostCode,
    names: 'postal-code',
    says: 'post ?code|postal code|\\bzip\\b|code postal',
  },
  {
    path: Field.PostalSuburb,
    billingPath: Field.BillingSuburb,
    names: 'address-level2',
    says: '\\b(city|suburb|town|ville)\\b',
  },
  {
    path: Field.PostalAdministrativeArea,
    billingPath: Field.BillingAdministrativeArea,
    names: 'address-level1',
    says: '\\b(state|province|county)\\b',
  },
  {
    path: Field.PostalCountry,
    billingPath: Field.BillingCountry,
    names: 'country country-name',
    says: '\\b(country|pays)\\b',
  },
  {
    path: null,
    billingPath: Field.BillingAddressLine2,
    names: 'address-line2',
    says: 'line 2|apartment|appartement',
  },
  {
    path: Field.PostalAddressLine1,
    billingPath: Field.BillingAddressLine1,
    names: 'address-line1 street-address',
    says: 'address|street|adresse',
  },
  {
    path: Field.CreditCardNameOnCard,
    says: '^(credit |debit )?card name|^holder',
    code: 'card ?(holder|owner|name)|name ?on ?card|cc ?(name|owner)|holder ?name',
    beside,
  },
];

/** Cards that pay nothing here. */
export const otherCards = [
  '(gift|loyalty|rewards?|member(ship)?|staff|store|discount|fidelity) ?card',
  '\\b(identity|health|medicare|concession|student|library|club) ?card|(^|on |your |national )id ?card',
  'gift ?(number|code|pin|cert|voucher)',
  'carte (cadeau|de fid|d identite|d assurance|d etudiant|sante)',
].join('|');

/** Numbers, dates and codes that read like a card's. */
export const otherThings = [
  'social (security|insurance)|\\bssn|passport|passeport|document (number|expir)|licen[cs]e|permis de',
  'birth|naissance|\\b(dob|dd|jj)\\b|issue (date|number|no)|valid from|start date',
  'last (4|four) digits of|\\bsent to|we sent|\\b(sms|otp|captcha)\\b|one time',
].join('|');
