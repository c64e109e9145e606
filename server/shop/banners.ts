/*
 * Holds the fixed list of promotional banners, in English and French. An entry separates where it
 * leads (its category, or that category's first shop) from where it appears (the home page,
 * category pages or both). Slugs tie the entries to the categories, while the goods are checked by
 * their type. The list is plain shared data with no logic of its own.
 */
import type { Good } from './goods';
import { type Wording, wording } from './language';

export interface Banner {
  id: string;
  /**
   * The "\n" in both languages splits the title into two lines, so a translation has to bring its
   * own break.
   */
  title: Wording;
  /**
   * For a banner that leads to a shop this text may name it. "Visit Otter & Pine" holds because
   * that shop is the first of the camping trade in every country's catalogue.
   */
  line: Wording;
  /** The slug of its own category. */
  category: string;
  /** Leads to the first shop of its category instead of the category's page. */
  leadsToShop?: true;
  /**
   * Left out rather than set to false; the type allows no false.
   */
  isOnHome?: true;
  /** The slugs of the categories whose pages show it. */
  shownOn: string[];
  /**
   * Exactly three, which the tuple type enforces.
   */
  goods: [Good, Good, Good];
  palette: number;
}

/**
 * The slugs are plain strings that the compiler does not check. They must equal what categories.ts
 * derives, such as "jewellery-watches" from "Jewellery & Watches".
 */
export const banners: Banner[] = [
  {
    id: '9001',
    title: wording('New season,\nnew looks', 'Nouvelle saison,\nnouveau style'),
    line: wording('Shop fashion', 'Voir la mode'),
    category: 'fashion',
    isOnHome: true,
    shownOn: ['new-in', 'jewellery-watches'],
    goods: ['dress', 'bag', 'heel'],
    palette: 2,
  },
  {
    id: '9002',
    title: wording('Sleep under\nthe stars', 'Dormez à la\nbelle étoile'),
    line: wording('Visit Otter & Pine', 'Voir Otter & Pine'),
    category: 'camping',
    leadsToShop: true,
    isOnHome: true,
    shownOn: ['sport-outdoors', 'camping', 'travel'],
    goods: ['tent', 'lantern', 'backpack'],
    palette: 1,
  },
  {
    id: '9003',
    title: wording('Make yourself\nat home', 'Faites comme\nchez vous'),
    line: wording('Shop home', 'Voir la maison'),
    category: 'home',
    isOnHome: true,
    shownOn: ['new-in', 'garden-pets'],
    goods: ['armchair', 'lamp', 'plant'],
    palette: 13,
  },
  {
    id: '9004',
    title: wording('Turn it up\na little', 'Montez un peu\nle son'),
    line: wording('Shop electronics', 'Voir l’électronique'),
    category: 'electronics',
    isOnHome: true,
    shownOn: ['books-hobbies'],
    goods: ['headphones', 'speaker', 'gamepad'],
    palette: 16,
  },
  {
    id: '9005',
    title: wording('Best foot\nforward', 'Partez du\nbon pied'),
    line: wording('Shop new arrivals', 'Voir les arrivages'),
    category: 'shoes',
    leadsToShop: true,
    shownOn: ['fashion', 'shoes'],
    goods: ['highTop', 'boot', 'heel'],
    palette: 15,
  },
  {
    id: '9006',
    title: wording('Bags to go\nwith everything', 'Des sacs pour\ntout agencer'),
    line: wording('Shop bags', 'Voir les sacs'),
    category: 'bags',
    shownOn: ['fashion', 'shoes', 'women'],
    goods: ['bag', 'backpack', 'hat'],
    palette: 8,
  },
  {
    id: '9007',
    title: wording('A little time\nfor you', 'Un moment\npour vous'),
    line: wording('Shop skincare', 'Voir les soins'),
    category: 'skincare',
    shownOn: ['beauty', 'makeup', 'fragrance'],
    goods: ['lotion', 'perfume', 'lipstick'],
    palette: 5,
  },
  {
    id: '9008',
    title: wording('Big fun for\nsmall people', 'Grands plaisirs\npour les petits'),
    line: wording('Shop toys', 'Voir les jouets'),
    category: 'toys',
    shownOn: ['kids', 'kidswear'],
    goods: ['teddy', 'rocket', 'blocks'],
    palette: 7,
  },
];
