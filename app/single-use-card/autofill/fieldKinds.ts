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
  /** Others use these words, too: they mean a card that pays only beside its date. */
  isVague?: boolean;
}

/** What may stand before "card" and still mean the one that pays. */
const knownWords =
  'credit|debit|bank|payment|visa|mastercard|amex|express|card|number|digit|enter|your|the|a|or|by|with|new|long|valid|required|secure';
/** Another word may name a card that pays nothing, such as the shop's own. */
const unknownCard = `\\b(?!(${knownWords})\\b)[a-z]+ card\\b`;

/** Before words for the card holder: where they live is another matter. */
const noAddress =
  '^(?!.*(address|adresse|street|\\brue\\b|city|ville|suburb|town|\\bstate\\b|province|count(r)?y|\\bpays\\b|post(al)? ?code|\\bzip\\b|mail|courriel|phone|mobile)).*';

/** The kind with the most points counts, and the first of equals. */
export const kinds: Kind[] = [
  {
    path: Field.CreditCardNameOnCard,
    names: 'cc-name cc-given-name cc-additional-name cc-family-name',
    says: `${noAddress}(name\\b.*\\bon (the |your |credit |debit |bank |payment |or )*card|card ?(holder|owner)|(titulaire|detenteur)|nom .*sur la carte)`,
  },
  {
    path: Field.CreditCardCCV,
    names: 'cc-csc',
    says: 'cvv|cvc|\\b(ccv|csc|cvn|cvd|cid)|card (code|id\\b|identification|(security|verification) (code|number))|digit code|digits on (the )?(back|signature)|cryptogramme',
    code: 'cvv|cvc|ccv|csc|cvn|cvd|\\bcv ?(2|num)|\\bc?cid\\b|card ?(code|verification)',
    least: 3,
  },
  {
    path: Field.CreditCardCCV,
    says: '(security|sec|verification|validation|signature) (code|value|number|no\\b|#|digits)|(code|numero) de (securite|verification|validation)',
    code: '(security|verification|sec) ?(code|value|num)',
    least: 3,
    isVague: true,
  },
  {
    path: Field.CreditCardNumber,
    says: `^(?=.*card (number|no\\b|#)).*${unknownCard}|^n(umero|°|o) de (la |votre )?carte (?!(de )?(credit|debit|paiement|bancaire|visa|mastercard|sans|requis|obligatoire)\\b)[a-z]`,
    isVague: true,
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
    isVague: true,
  },
  {
    path: Field.CreditCardExpiryMonth,
    names: 'cc-exp-month',
    says: '^(?!.*(year|yy|annee|aa\\b)).*(\\bexp(ir.*)?\\b.*(month|mois|mm)|(month|mois).*\\bexp|^(select |choose |a )*(month|mois|mm)$)',
    code: '^(?!.*(year|yy)).*((exp|\\bcc|card).*month|exp ?(mm|mo|m)\\b|month.*exp|^month\\b)',
  },
  {
    path: Field.CreditCardExpiryYear,
    names: 'cc-exp-year',
    says: '^(?!.*(month|mois|mm)).*(\\bexp(ir.*)?\\b.*(year|annee|yy|aa\\b)|(year|annee).*\\bexp|^(select |choose |a )*(year|annee|yyyy|yy|aaaa|aa)$)',
    code: '^(?!.*(month|mm)).*((exp|\\bcc|card).*year|exp ?(yy|yr|y)\\b|year.*exp|^year\\b)',
  },
  {
    path: Field.CreditCardExpiry,
    names: 'cc-exp',
    says: '\\bexpir|\\bexp\\b|(valid|good) (thru|through|until|to)\\b|fin de validite|echeance|\\b(mm|month|mois)\\W{0,3}(yy|aa|year|annee)',
    code: '^(?!.*(month|year|\\b(mm|yy|mo|yr|m|y)\\b)).*(exp(ir|\\b|date)|valid ?thru)|exp ?my|mm ?yy|month.*year',
  },
  { path: Field.CreditCardType, names: 'cc-type', says: 'card type|type de carte' },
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
    code: `${noAddress}(card ?(holder|owner|name)|name ?on ?card|cc ?(full ?)?(name|owner)|holder ?name)`,
  },
];

/** Cards that pay nothing here, and papers: they have a number, and often a date, a code and a name of their own. */
export const otherNumbers = [
  '(gift|loyalty|rewards?|member(ship)?|staff|discount|fidelity|points) ?(card|number|no\\b|id\\b)|\\bstore card',
  '\\b(identity|health|medicare|concession|student|library|club) ?card|(^|on |your |national )id ?card',
  'gift ?(code|pin|cert|voucher)|(collect|earn) .*points|card balance',
  'carte (cadeau|de fid|d identite|d assurance|d etudiant|sante)',
  'passport|passeport|document (number|expir)|licen[cs]e|permis de',
].join('|');

/** Above a number it may be that of such a card. */
export const otherTitles = `gift|loyalty|reward|points|member|club|staff|discount|fidelite|${unknownCard}`;

/** Numbers, dates and codes that read like a card's. */
export const otherThings = [
  'social (security|insurance)|\\bssn',
  'birth|naissance|\\bdob\\b|\\b(dd|jj) ?/|issue (date|number|no)|valid from|start (date|month|year)',
  '(last (4|four) digits|ending|ends)\\b|\\bsent to|we sent|\\b(sms|otp|captcha)\\b|one time',
].join('|');
