/*
 * Defines themed collections and picks their products from a country's catalogue. A collection
 * names kinds of goods, not products, so the same definition works in every country. The choice
 * takes one product of each kind in turn until the size is reached.
 */
import type { CountryCode } from '../../app/base/settings';
import { catalogueOf, inTurns } from './catalogue';
import type { Good } from './goods';
import { type Wording, wording } from './language';

export interface Collection {
  id: string;
  slug: string;
  name: Wording;
  description: Wording;
  /**
   * The largest number of products shown. Zero, as in "coming-soon", gives an empty list.
   */
  size: number;
  /**
   * The order decides what is shown first, and a size below the number of goods would leave out
   * the last ones.
   */
  goods: Good[];
}

export const collections: Collection[] = [
  {
    id: '8001',
    slug: 'weekend-wardrobe',
    name: wording('Weekend wardrobe', 'Tenues de fin de semaine'),
    description: wording('Easy pieces for slow days', 'Des pièces simples pour flâner'),
    size: 12,
    goods: ['dress', 'trainer', 'bag', 'jumper', 'sunglasses', 'boot', 'hat', 'shirt'],
  },
  {
    id: '8002',
    slug: 'cosy-corners',
    name: wording('Cosy corners', 'Coins douillets'),
    description: wording('Small changes, warmer rooms', 'De quoi réchauffer chaque pièce'),
    size: 8,
    goods: ['armchair', 'lamp', 'candle', 'plant', 'mug', 'vase', 'books', 'kettle'],
  },
  {
    id: '8003',
    slug: 'out-and-about',
    name: wording('Out and about', 'Au grand air'),
    description: wording('All you need for a day outside', 'Tout pour une journée dehors'),
    size: 5,
    goods: ['bicycle', 'backpack', 'tent', 'camera', 'lantern'],
  },
  {
    id: '8004',
    slug: 'little-treats',
    name: wording('Little treats', 'Petits plaisirs'),
    description: wording('Gifts that fit in a pocket', 'Des cadeaux de poche'),
    size: 4,
    goods: ['lipstick', 'ring', 'perfume', 'watch'],
  },
  {
    id: '8005',
    slug: 'coming-soon',
    name: wording('Coming soon', 'À venir'),
    description: wording('Next season’s favourites', 'Les favoris de la saison prochaine'),
    size: 0,
    goods: [],
  },
];

export function productsOf(country: CountryCode, { goods, size }: Collection) {
  const { products } = catalogueOf(country);
  const shelves = goods.map((good) => products.filter((product) => product.good === good));
  // With eight goods and a size of 12, the first product of each good is followed by the second
  // product of the first four, provided these shelves hold enough.
  return inTurns(shelves).slice(0, size);
}
