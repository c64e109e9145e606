/*
 * Pairs a fixed list of terms with the shops of a country, place by place, to make that country's
 * rewards offers. `partnersIn` settles which shops take part and in what order; `offersIn` joins
 * each to the terms at the same place and numbers the result. Nothing is kept between calls, so
 * the ids hold only as long as both orders do.
 */
import type { CountryCode } from '../../app/base/settings';
import { storeNames } from '../orders/stores';
import { catalogueOf, type Shop } from '../shop/catalogue';

type Channel = 'IN_STORE' | 'ONLINE';

interface Terms {
  /** What it takes off a purchase. */
  cents: number;
  /** Stands behind the amount. */
  wording: string;
  channels: Channel[];
  /** From the start of the service. */
  daysLeft: number;
  hasNoLogo?: boolean;
}

export interface RewardsOffer extends Terms {
  offerId: number;
  shop: Shop;
}

const online: Channel[] = ['ONLINE'];
const inStore: Channel[] = ['IN_STORE'];
const both: Channel[] = ['IN_STORE', 'ONLINE'];

/**
 * An offer's id is its place here plus one, and members keep their claims by that id, so moving a
 * row hands a claim other terms. Fractions are parts of a day: 25 / 1440 is 25 minutes, and -10 /
 * 24 ended ten hours before the opening.
 */
const terms: Terms[] = [
  { cents: 1500, wording: 'off your next order', channels: both, daysLeft: 12 },
  { cents: 2000, wording: 'off anything, sale prices included', channels: online, daysLeft: 21 },
  { cents: 1000, wording: 'off at the till', channels: inStore, daysLeft: 25 / 1440 },
  {
    cents: 2500,
    wording: 'off the whole new collection, from the smallest thing on the shelf to the largest',
    channels: both,
    daysLeft: 30,
  },
  { cents: 500, wording: 'off a little something', channels: online, daysLeft: 5, hasNoLogo: true },
  { cents: 3000, wording: 'off one big purchase', channels: both, daysLeft: 45 },
  { cents: 1000, wording: 'off for one weekend', channels: online, daysLeft: -10 / 24 },
  { cents: 1000, wording: 'off your basket', channels: online, daysLeft: 18 },
  { cents: 1500, wording: 'off new arrivals', channels: both, daysLeft: 24 },
  { cents: 2000, wording: 'off when you drop by', channels: inStore, daysLeft: 16 },
  { cents: 2500, wording: 'off your first order', channels: online, daysLeft: 28 },
  { cents: 1000, wording: 'off the summer range', channels: both, daysLeft: 9 },
];

/** A dozen shops of the country, those of the seeded orders first. */
export function partnersIn(country: CountryCode): Shop[] {
  const { shops } = catalogueOf(country);
  const isKnown = ({ name }: Shop) => storeNames.some((known) => known === name);
  const others = shops.filter((shop) => !isKnown(shop));
  // Cutting at `terms.length` leaves no shop without terms, which the cast in `offersIn` relies
  // on. A country with fewer shops gets fewer offers.
  return [...shops.filter(isKnown), ...others].slice(0, terms.length);
}

export const offersIn = (country: CountryCode): RewardsOffer[] =>
  partnersIn(country).map((shop, index) => ({
    ...(terms[index] as Terms),
    offerId: index + 1,
    shop,
  }));
