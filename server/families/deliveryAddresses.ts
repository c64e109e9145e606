/*
 * Keeps one book of shipping addresses for each account and lets its owner list, add, prefer and
 * delete them. The handlers all reach the book through `bookOf` and change it in place, so the
 * next call sees the result. After seeding, the preferred flag is moved by `prefer` alone, which
 * leaves one address at most with it.
 */
import { z } from 'zod';
import type { Account } from '../Account';
import { perAccount } from '../accounts';
import { toCountryCode } from '../address';
import { countries } from '../countries';
import type { Call, Family } from '../Family';
import { readBody } from '../readBody';
import { refuse } from '../refuse';
import { signedIn } from '../signedIn';

const typedAddress = z.object({
  name: z.string().trim().min(1),
  phoneNumber: z.string().regex(/^\d+$/),
  preferred: z.boolean().nullish(),
  address1: z.string().trim().min(1),
  address2: z.string().nullish(),
  suburb: z.string().trim().min(1),
  state: z.string().nullish(),
  postcode: z.string().trim(),
  countryCode: z.string().nullish(),
});

type DeliveryAddress = z.output<typeof typedAddress> & { id: number; preferred: boolean };

interface AddressBook {
  /** Ids grow and never return: the app lists the highest first. */
  lastId: number;
  /**
   * In order of adding, so the last is the newest. The delete handler relies on this.
   */
  addresses: DeliveryAddress[];
}

const addressBooks = perAccount(seededBook);

export const deliveryAddresses: Family = (routes, data) => {
  const bookOf = (c: Call) => data.get(addressBooks)(signedIn(c));

  routes.get('/v1/consumers/shipping-addresses', (c) => c.json(bookOf(c).addresses));

  routes.post('/v1/consumers/shipping-addresses', async (c) => {
    const book = bookOf(c);
    // `address2` is split off so that an empty or null one leaves no key at all in the stored
    // address.
    const { address2, ...typed } = await readBody(c, typedAddress);
    // With `||` an empty code falls back to the account's country too, as a missing one does.
    const countryCode = toCountryCode(typed.countryCode || signedIn(c).countryCode);
    // Each country has its own postcode pattern, so the country is settled first. A refusal here
    // comes before `++book.lastId` and uses up no id.
    if (!countries[countryCode].postcode.test(typed.postcode)) refuse('invalid_object');
    const address = {
      ...typed,
      ...(address2 && { address2 }),
      id: ++book.lastId,
      countryCode,
      preferred: false,
    };
    book.addresses.push(address);
    // The first address of an empty book becomes the preferred one even if that was not asked. It
    // must be in the book by now, since `prefer` only walks the stored addresses.
    if (typed.preferred || book.addresses.length === 1) prefer(book, address);
    return c.json(address);
  });

  routes.put('/v1/consumers/shipping-addresses/:id/preferred', (c) => {
    const book = bookOf(c);
    prefer(book, find(book, c.req.param('id')));
    return c.json({});
  });

  routes.delete('/v1/consumers/shipping-addresses/:id', (c) => {
    const book = bookOf(c);
    const gone = find(book, c.req.param('id'));
    book.addresses = book.addresses.filter((address) => address !== gone);
    const newest = book.addresses.at(-1);
    // With 1 (preferred), 2 and 3 in the book, deleting 1 makes 3 the preferred one. An emptied
    // book has none.
    if (gone.preferred && newest) prefer(book, newest);
    return c.json({});
  });
};

/**
 * Ids are compared as text, so "01" does not find address 1.
 */
const find = ({ addresses }: AddressBook, id: string) =>
  addresses.find((address) => String(address.id) === id) ?? refuse('not_found', 404);

function prefer({ addresses }: AddressBook, chosen: DeliveryAddress) {
  for (const address of addresses) address.preferred = address === chosen;
}

/** Three for whoever has bought before: home, work and a friend's. */
function seededBook({ hasHistory, profile, mobile }: Account): AddressBook {
  if (!hasHistory || !profile) return { lastId: 0, addresses: [] };
  const { line1, line2, ...place } = profile.address;
  const self = `${profile.name.givenNames} ${profile.name.surname}`;
  const phoneNumber = mobile ?? '';
  const rows = [
    { name: self, address1: line1, ...(line2 && { address2: line2 }) },
    { name: self, address1: '88 Foundry Square', address2: 'Level 4' },
    { name: 'Sam Oakley', address1: '5 Heron Court' },
  ];
  // The rows get ids 1 to 3 and `lastId` is 3, so the next address added gets 4.
  return {
    lastId: rows.length,
    addresses: rows.map((row, index) => ({
      id: index + 1,
      ...row,
      phoneNumber,
      preferred: index === 0,
      ...place,
    })),
  };
}
