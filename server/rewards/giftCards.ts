import type { CountryCode } from '../../app/base/settings';
import { findShop } from '../shop/catalogue';
import { partnersIn } from './offers';

/** A dozen in each country. The first two have no shop in the directory. */
export const giftCardsIn = (country: CountryCode) =>
  partnersIn(country).map((shop, place) => ({
    id: `gift-card-${shop.id}`,
    name: ['Big Gift Shop', 'gifted'][place] ?? shop.name,
    colours: shop.colours,
    good: shop.goods[0],
  }));

export type GiftCard = ReturnType<typeof giftCardsIn>[number];

export function findGiftCard(id = '') {
  const shop = findShop(id.replace('gift-card-', ''));
  return shop && giftCardsIn(shop.country).find((card) => card.id === id);
}
