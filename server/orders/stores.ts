/*
 * Builds the merchant details and order items of each invented shop for one country. A shop's name
 * is the key of its goods and of the result, and its e-mail and web addresses are derived from it.
 * The country decides the contact number and nothing else.
 */
import type { CountryCode } from '../../app/base/settings';

// Invented shops, with numbers that are kept for fiction.

const numbers: Record<CountryCode, string> = {
  AU: '0255500142',
  NZ: '095550142',
  US: '5035550142',
  CA: '6135550142',
  GB: '02079460142',
};

const goods = {
  'Finch & Sons': ['Tweed cap', 'Wool socks'],
  'Otter & Pine': ['Camp kettle', 'Enamel mug'],
  'Harbour Books': ['Atlas of Islands', 'Bookmark'],
  'Lumen Home': ['Table lamp', 'Light bulb'],
  'Marigold Kids': ['Rain jacket', 'Wooden blocks'],
  'Velo North': ['Bicycle helmet', 'Inner tube'],
};

export type StoreName = keyof typeof goods;
/**
 * Object.keys is typed as plain strings; the cast brings back the literal names, so that goods can
 * be indexed by them.
 */
export const storeNames = Object.keys(goods) as StoreName[];

/** What an order tells of the shop and of the things bought there. */
export const stores = (countryCode: CountryCode) =>
  Object.fromEntries(
    storeNames.map((name) => {
      // "Finch & Sons" gives "finch-sons.example": the run " & " is replaced as a whole, by one
      // hyphen. toLocalAddress matches addresses with this ending.
      const site = `${name.toLowerCase().replace(/\W+/g, '-')}.example`;
      // Two goods are read for each shop, so a third in the table would never reach an order.
      const [first, second] = goods[name];
      return [
        name,
        {
          merchantInfo: {
            name,
            email: `hello@${site}`,
            contactNumber: numbers[countryCode],
            contactUrl: `https://www.${site}`,
          },
          orderItems: [
            { name: first, quantity: 1 },
            { name: second, quantity: 3 },
          ],
        },
      ];
    }),
  );
