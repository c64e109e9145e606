import { RECOMMENDED_CATEGORY_ID } from '../../base/constants/limits';
import type { ByPosition } from '../../base/responseNormalizers';
import type { FavoriteRecord } from '../../favourites/store/records';
import type { Reference } from './documents';

type Text = string | null;
export type MerchantId = string | number | null;
export type Keyed<Item> = Readonly<Record<string, Item>>;

export interface StoreRecord {
  id: string;
  name?: string;
  /** From a search: the name in fragments, each with whether it matched. */
  highlight?: readonly (readonly [text: string, isMatch: boolean])[] | null;
  mainImage?: Text;
  featuredImage?: Text;
  logo?: Text;
  storeUrl?: Text;
  hasLocations?: boolean;
  offerText?: Text;
  offerTerms?: Text;
  offerUrl?: Text;
  offerCtaTitle?: Text;
  offerTeaser?: Text;
  merchantId?: MerchantId;
  favorite?: FavoriteRecord | null;
}

export const hasOffer = ({ offerText, offerUrl }: StoreRecord) => Boolean(offerText || offerUrl);

/** A category, a navigation item, or the recommended category that the app makes itself. */
export interface CategoryRecord {
  id: string;
  type?: string;
  name?: string;
  slug?: string;
  highlighted?: boolean;
  position?: number | null;
  storesUrl?: string;
  featuredStoresUrl?: Text;
  storeIds?: ByPosition<string>;
  children?: ByPosition<Partial<Reference> & { id: string }>;
  stores?: ByPosition<Reference>;
  /** References; the recommended category holds whole stores. */
  topStores?: ByPosition<Reference | StoreRecord>;
  /** References to joins. */
  topStoresCategories?: ByPosition<Reference>;
  /** HTML. */
  pageDescription?: Text;

  // Of navigation items.
  isLink?: boolean;
  link?: Text;
  parentId?: string | number | null;
  color?: Text;
  updatedAt?: string;
}

/** Those without a position come last. */
export const byPosition = (a: CategoryRecord, b: CategoryRecord) =>
  (a.position ?? Number.MAX_VALUE) - (b.position ?? Number.MAX_VALUE);

/** Promotional events lie among the categories, too. */
export const isCategory = ({ id, type }: CategoryRecord) =>
  type === 'categories' || id === RECOMMENDED_CATEGORY_ID;

/** A row of the menu, with its sub-categories looked up. */
export interface CategoryWithChildren extends CategoryRecord {
  children: readonly CategoryRecord[];
}

export interface CategorySearchResult extends CategoryRecord {
  /** The match through which a sub-category was found. */
  parent?: CategoryRecord;
}

/** A store's pictures for one category. */
export interface CategoryStoreJoin {
  id: string;
  storeId: string;
  categoryId: string;
  mainImage?: Text;
  featuredImage?: Text;
}

export interface ProductRecord {
  id: string;
  type?: string;
  name?: Text;
  mainImage?: Text;
  merchantId?: MerchantId;
  merchantName?: Text;
  merchantLogoUrl?: Text;
  productUrl?: Text;
  price?: Text;
  /** Only where the product was made of a favourite. */
  currencyCode?: Text;
  priceFormatted?: Text;
  /** Null unless the product is reduced. */
  originalPriceFormatted?: Text;
  inStock?: boolean;
  storeId?: string | number | null;
  updatedAt?: Text;
  favorite?: FavoriteRecord | null;
}

export interface StoreOfferRecord {
  id: string;
  type?: string;
  teaser?: Text;
  text?: Text;
  amount?: number | null;
  exclusive?: boolean;
  inStore?: boolean;
  online?: boolean;
  terms?: Text;
  url?: Text;
  storeId?: string | number | null;
  startsAt?: Text;
  endsAt?: Text;

  // Of its store.
  merchantId?: MerchantId;
  storeName?: string;
  merchantLogoUrl?: Text;
  ctaTitle?: Text;
  mainImage?: Text;
  storeUrl?: Text;
}

export interface Point {
  latitude: number;
  longitude: number;
}

export interface MapRegion extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface LocationResource {
  id: string;
  attributes?: Point & { full_address?: string; distance_to_user?: Text };
  relationships?: { store?: { data?: { id: string } | null } };
}

export interface StoreLocation extends Point {
  id: string;
  fullAddress?: string;
  /** A number and its unit, "km" or "mi". */
  distanceToUser?: Text;
}

/** The store's fields are absent while the store is unknown. */
export interface StoreLocationRecord extends Partial<StoreRecord> {
  location: StoreLocation;
}
