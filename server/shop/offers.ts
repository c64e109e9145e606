/*
 * Supplies the promotional offers that shops carry. A short list of kinds holds the texts, and a
 * shop gets one of them by number, joined with an id and address of its own. The kinds differ on
 * purpose in which optional parts they have, from a bare amount to a full text with terms and
 * button. The currency sign stays a placeholder here.
 */
import { round } from './chance';
import { type Wording, wording } from './language';

/** In its texts "¤" stands for the sign of the country's currency. */
export interface Offer {
  id: string;
  /**
   * A percentage in some kinds, a sum of money in another, and 0 for free delivery or a gift. The
   * number alone does not tell which.
   */
  amount: number;
  url: string;
  teaser?: Wording;
  /** Without one the offer is only its address. */
  text?: Wording;
  terms?: Wording;
  button?: Wording;
}

/**
 * One object shared by several kinds, so a change to it shows in each of them.
 */
const terms = wording(
  'Full-priced items only, while stocks last. Not valid on gift cards or with any other offer.',
  'Articles à prix courant seulement, jusqu’à épuisement des stocks. Cartes-cadeaux exclues. Ne peut être jumelé à une autre offre.',
);

/**
 * The order counts, as offers are chosen by index: inserting a kind gives many shops another
 * offer.
 */
const kinds: Omit<Offer, 'id' | 'url'>[] = [
  {
    amount: 20,
    teaser: wording('20% off', '-20 %'),
    text: wording(
      'Take 20% off everything new this season.',
      'Obtenez 20 % de rabais sur toutes les nouveautés.',
    ),
    terms,
  },
  {
    amount: 15,
    text: wording(
      'Our birthday week is here, and the presents are for you. Take 15% off your whole basket, with free delivery and free returns for sixty days. Every order is wrapped by hand and comes with a small surprise from our workshop. Order twice this week and we will add a voucher for your next visit, online or in any of our stores. No code is needed: the saving shows at the checkout.',
      'C’est notre semaine d’anniversaire, et les cadeaux sont pour vous. Obtenez 15 % de rabais sur tout votre panier, avec la livraison et les retours gratuits pendant soixante jours. Chaque commande est emballée à la main et contient une petite surprise de notre atelier. Commandez deux fois cette semaine et recevez un bon pour votre prochaine visite. Aucun code requis : le rabais s’affiche à la caisse.',
    ),
    terms,
    button: wording('JOIN THE PARTY', 'EN PROFITER'),
  },
  { amount: 40, teaser: wording('Up to 40% off', 'Jusqu’à -40 %') },
  {
    amount: 0,
    teaser: wording('Free delivery', 'Livraison gratuite'),
    text: wording(
      'Free express delivery on every order over ¤50.',
      'Livraison express gratuite dès 50 ¤ d’achat.',
    ),
  },
  { amount: 10 },
  {
    amount: 25,
    teaser: wording('¤25 off', '-25 ¤'),
    text: wording(
      'Save ¤25 when you spend ¤120 or more.',
      'Économisez 25 ¤ sur tout achat de 120 ¤ ou plus.',
    ),
    terms,
    button: wording('Get the offer', 'Obtenir l’offre'),
  },
  {
    amount: 0,
    teaser: wording('Free gift', 'Cadeau offert'),
    text: wording(
      'A gift from us with your first order.',
      'Un cadeau vous attend avec votre première commande.',
    ),
    terms,
  },
];

/**
 * The number goes round the seven kinds, so 4 and 11 both give the one with an amount and no
 * texts. It must not be negative. The copy is shallow: offers of the same kind share their
 * wordings.
 */
export const makeOffer = (shopId: string, shopUrl: string, place: number): Offer => ({
  id: `7${shopId}`,
  url: `${shopUrl}offers`,
  ...round(kinds, place),
});
