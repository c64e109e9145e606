/*
 * Defines the two-level tree of categories: departments, and the trades below them that shops are
 * generated from. A compact table of rows is expanded into full objects whose ids, slugs and
 * positions follow from the text and order of the rows. The catalogue builds shop ids, names and
 * goods on these values, so inserting or moving a row changes generated shops too. New In is a
 * department without trades; the catalogue recognises it by its id and fills it with recent shops.
 */
import type { Good } from './goods';
import { type Wording, wording } from './language';

export interface Category {
  /**
   * A department's id is its position; a trade's adds two digits for its row. Camping, the first
   * row of department 4, is 401.
   */
  id: string;
  /**
   * Must be unique across departments and trades, as both are searched in one list.
   */
  slug: string;
  name: Wording;
  /**
   * Counted from 1, among the departments or within the trade's own department.
   */
  position: number;
  parentId: string | null;
}

/** A sub-category. Every shop follows one trade. */
export interface Trade extends Category {
  /**
   * Narrowed from the base type: a trade has a department above it without exception.
   */
  parentId: string;
  /**
   * Fixes how many shops are generated in each country. A department's total has to stay within
   * 100, because a shop's place fills two digits of its id; Fashion has 74.
   */
  shopCount: number;
  /**
   * The order matters: successive shops of the trade start at successive goods, so the first entry
   * leads the first invented or listed range.
   */
  goods: Good[];
  /** How its shops call themselves; "_" stands for a word of their own. */
  signs: string[];
}

export interface Department extends Category {
  trades: Trade[];
}

/**
 * The signs are one string here, split at comma and space, so a sign cannot contain that pair
 * itself.
 */
type TradeRow = [en: string, fr: string, shopCount: number, goods: Good[], signs: string];

/**
 * A run of other characters becomes one hyphen: "Lighting & Decor" gives "lighting-decor".
 * Accented letters count as such characters too, so this suits English names. The catalogue also
 * builds host names and product addresses with it.
 */
export const toSlug = (name: string) => name.toLowerCase().replace(/\W+/g, '-');

/** Where the web site's address of a trade is not its name. */
const ownSlugs: Record<string, string> = { Men: 'mens' };

const department = (position: number, en: string, fr: string, rows: TradeRow[]): Department => ({
  id: String(position),
  slug: toSlug(en),
  name: wording(en, fr),
  position,
  parentId: null,
  trades: rows.map(([tradeEn, tradeFr, shopCount, goods, signs], index) => ({
    id: String(position * 100 + index + 1),
    slug: ownSlugs[tradeEn] ?? toSlug(tradeEn),
    name: wording(tradeEn, tradeFr),
    position: index + 1,
    parentId: String(position),
    shopCount,
    goods,
    signs: signs.split(', '),
  })),
});

/** Holds the newest shops of every trade. */
export const newIn = department(11, 'New In', 'Nouveautés', []);

// biome-ignore format: a table
export const departments = [
  department(1, 'Fashion', 'Mode', [
    ['Women', 'Femmes', 12, ['dress', 'jumper', 'hat', 'shirt', 'jacket'], '_ the Label, _ Boutique, House of _, _ Atelier'],
    ['Shoes', 'Chaussures', 44, ['trainer', 'boot', 'heel', 'highTop', 'loafer', 'wellington', 'sandal'], '_ Sneakers, _ Boots, _ Heels, _ Soles, _ Shoes, _ Footwear, _ Steps'],
    ['Men', 'Hommes', 10, ['cap', 'shirt', 'jacket', 'trousers', 'socks', 'jumper'], '_ Menswear, _ Tailors, _ Threads, _ Brothers'],
    ['Bags', 'Sacs', 8, ['bag', 'backpack', 'hat'], '_ Leather, _ Bags, _ Totes'],
  ]),
  department(2, 'Beauty', 'Beauté', [
    ['Makeup', 'Maquillage', 8, ['lipstick', 'polish'], '_ Beauty, _ Cosmetics, _ Colour'],
    ['Skincare', 'Soins de la peau', 8, ['lotion', 'cream'], '_ Skin, _ Botanicals, _ Apothecary'],
    ['Fragrance', 'Parfums', 6, ['perfume', 'candle'], '_ Parfums, _ Scents, Maison _'],
  ]),
  department(3, 'Home', 'Maison', [
    ['Furniture', 'Meubles', 8, ['armchair', 'drawers', 'lamp'], '_ Living, _ Furniture, _ Interiors'],
    ['Lighting & Decor', 'Luminaires et déco', 8, ['lamp', 'vase', 'candle', 'plant'], '_ Lighting, _ Decor, Studio _'],
    ['Kitchen', 'Cuisine', 8, ['kettle', 'casserole', 'mug'], '_ Kitchen, _ Cookware, _ Pantry'],
  ]),
  department(4, 'Sport & Outdoors', 'Sport et plein air', [
    ['Camping', 'Camping', 8, ['tent', 'lantern', 'backpack'], '_ Outdoors, Camp _, _ Trails'],
    ['Cycling', 'Vélo', 6, ['bicycle', 'helmet'], '_ Cycles, _ Wheels, _ Bikes'],
    ['Fitness', 'Entraînement', 8, ['ball', 'racket', 'kettlebell', 'trainer'], '_ Sports, _ Athletic, _ Active'],
  ]),
  department(5, 'Electronics', 'Électronique', [
    ['Audio', 'Audio', 7, ['headphones', 'speaker'], '_ Audio, _ Sound, _ Hi-Fi'],
    ['Cameras', 'Photo', 4, ['camera'], '_ Cameras, _ Photo'],
    ['Computers & Gaming', 'Ordinateurs et jeux', 7, ['gamepad', 'laptop', 'headphones'], '_ Games, _ Tech, _ Digital'],
  ]),
  department(6, 'Kids', 'Enfants', [
    ['Toys', 'Jouets', 9, ['teddy', 'rocket', 'blocks'], '_ Toys, _ Playroom, _ Toybox'],
    ['Kidswear', 'Vêtements pour enfants', 7, ['jacket', 'wellington', 'shirt', 'socks'], 'Little _, _ Baby, _ Juniors'],
  ]),
  department(7, 'Jewellery & Watches', 'Bijoux et montres', [
    ['Jewellery', 'Bijoux', 8, ['ring', 'necklace'], '_ Jewellers, _ Gems, _ Silver'],
    ['Watches & Eyewear', 'Montres et lunettes', 7, ['watch', 'sunglasses'], '_ Watches, _ Optics, _ Time, _ Eyewear'],
  ]),
  department(8, 'Books & Hobbies', 'Livres et loisirs', [
    ['Books', 'Livres', 6, ['books', 'globe'], '_ Bookshop, _ Pages, _ Press'],
    ['Music & Art', 'Musique et art', 6, ['guitar', 'paints'], '_ Music, _ Art Supply'],
  ]),
  department(9, 'Garden & Pets', 'Jardin et animaux', [
    ['Garden', 'Jardin', 7, ['plant', 'wateringCan', 'wellington'], '_ Nursery, _ Gardens, _ Greenhouse'],
    ['Pets', 'Animaux', 6, ['kennel', 'petBowl'], '_ Pets, _ Paws, _ Hounds'],
  ]),
  department(10, 'Travel', 'Voyage', [
    ['Luggage', 'Bagages', 6, ['suitcase', 'backpack'], '_ Luggage, _ Trunks'],
    ['Travel Gear', 'Accessoires de voyage', 5, ['globe', 'sunglasses', 'hat', 'camera'], '_ Voyages, _ Travel Co'],
  ]),
  newIn,
];

/**
 * New In contributes nothing, having no trades.
 */
export const trades = departments.flatMap((each) => each.trades);
/**
 * Departments come first, then the trades in the order of the table. These are the same objects,
 * not copies.
 */
export const categories: Category[] = [...departments, ...trades];

/**
 * Matches the exact slug, in lower case, and gives undefined for an unknown one.
 */
export const findCategory = (slug: string) => categories.find((each) => each.slug === slug);
