/*
 * Names a card number's brand by its first digits and tells which brands each country accepts. The
 * route returns the whole pattern list with a flag for the consumer's country, so brands that are
 * not accepted are listed too.
 */
import type { CountryCode } from '../../app/base/settings';
import type { Family } from '../Family';
import { signedIn } from '../signedIn';

// The first pattern that fits a number names its brand.
const brands = [
  { name: 'AMEX', regex: '^3[47]' },
  { name: 'DINERS_CLUB', regex: '^3(0[0-59]|[689])' },
  { name: 'JCB', regex: '^35' },
  { name: 'DISCOVER', regex: '^6(011|5|4[4-9])' },
  { name: 'UNION_PAY', regex: '^62' },
  { name: 'MASTERCARD', regex: '^(5[1-5]|222[1-9]|22[3-9]|2[3-6]|27[01]|2720)' },
  { name: 'MAESTRO', regex: '^(5[06-8]|6)' },
  { name: 'VISA', regex: '^4' },
];

/**
 * Order decides where patterns overlap: 6011 fits both DISCOVER and MAESTRO and becomes DISCOVER,
 * while 6012 falls through to MAESTRO. A number that fits none gives undefined.
 */
export const brandOf = (number: string) =>
  brands.find(({ regex }) => new RegExp(regex).test(number))?.name;

export const acceptedBrands: Record<CountryCode, string[]> = {
  AU: ['AMEX', 'MASTERCARD', 'VISA'],
  NZ: ['MASTERCARD', 'VISA'],
  US: ['AMEX', 'DISCOVER', 'MASTERCARD', 'VISA'],
  CA: ['MASTERCARD', 'VISA'],
  GB: ['MASTERCARD', 'VISA'],
};

export const cardBrands: Family = (routes) => {
  routes.get('/v1/consumers/card-configuration', (c) => {
    const names = acceptedBrands[signedIn(c).countryCode];
    return c.json(brands.map((brand) => ({ ...brand, supported: names.includes(brand.name) })));
  });
};
