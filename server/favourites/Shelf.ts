import type { Product, Shop } from '../shop/catalogue';
import type { Wording } from '../shop/language';

/** A product as it was when it was first saved. */
export interface SavedProduct {
  id: string;
  shop?: Shop;
  url: string;
  name: Wording | null;
  /** An address, or the catalogue's product whose picture it is. */
  picture: string | Product | null;
  cents: number | null;
  formerCents: number | null;
  /** Absent for the consumer's own. */
  currency?: string;
  isInStock: boolean;
}

export interface Wishlist {
  id: string;
  name: string | null;
  isDefault: boolean;
  createdAt: string;
  updatedAt: string;
}

interface ShopFavourite {
  type: 'SHOP';
  createdAt: string;
  shop: Shop;
}
interface ProductFavourite {
  type: 'PRODUCT';
  createdAt: string;
  list: Wishlist;
  product: SavedProduct;
}
export type Favourite = ShopFavourite | ProductFavourite;

/** All that one consumer has saved. */
export interface Shelf {
  /** In the order of saving. A product has an entry for each list that holds it. */
  favourites: Favourite[];
  defaultList: Wishlist;
  namedLists: Wishlist[];
  /** By id, also after a removal: a heart may bring a product back by its id alone. */
  products: Map<string, SavedProduct>;
}

export const productsIn = ({ favourites }: Shelf, list: Wishlist) =>
  favourites.filter(
    (each): each is ProductFavourite => each.type === 'PRODUCT' && each.list === list,
  );

export const makeList = (
  id: string,
  name: string | null,
  at = new Date().toISOString(),
): Wishlist => ({
  id,
  name,
  isDefault: name === null,
  createdAt: at,
  updatedAt: at,
});

export const fromCatalogue = (product: Product): SavedProduct => {
  const { id, shop, url, name, cents, formerCents, isInStock } = product;
  return { id, shop, url, name, picture: product, cents, formerCents, isInStock };
};
