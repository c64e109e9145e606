import { addProtocolIfNotPresent } from '../../services/request/urlHelpers';
import { respellAmounts } from '../../ui/format/money';

export type FavoriteType = 'SHOP' | 'PRODUCT';

interface FavoritePrice {
  /** Null for a price of 0, too. */
  amount: string | null;
  currency?: string | null;
  formattedPrice?: string | null;
}

export interface ShopFavoriteEntity {
  id: string;
  url?: string;
  name?: string | null;
  imageUrl?: string | null;
  merchantId?: string | number;
  permalink?: string;
  hasLocations?: boolean;
  locationsUrl?: string;
  offer?: {
    text?: string;
    url?: string;
    terms?: string;
    ctaTitle?: string;
    teaser?: string;
    active?: boolean;
    startsAt?: string;
    endsAt?: string;
  };
  textBlurb?: string;
  description?: string;
  logoUrl?: string;
  merchantPage?: unknown;
  highlight?: unknown;
  bannerImageUrl?: string;
}

export interface ProductFavoriteEntity {
  id: string;
  url?: string;
  name?: string | null;
  imageUrl?: string | null;
  price?: FavoritePrice;
  originalPrice?: FavoritePrice;
  merchantId?: string | number;
  merchantName?: string;
  shopLogoUrl?: string | null;
  shopId?: string | null;
  availability?: string | null;
}

/** From a heart's press until the next fetch, `entity` holds only the id and there is no `collectionId`. */
export interface FavoriteRecord {
  type: FavoriteType;
  createdAt: string;
  /** The wishlist that holds a product. */
  collectionId?: string;
  entity: ShopFavoriteEntity & ProductFavoriteEntity;
}

/** By `getFavoriteIndexKey`, in the order of saving. */
export type FavoritesMap = Readonly<Record<string, FavoriteRecord>>;

/** Never the bare id: a record puts keys that are whole numbers into an order of its own. */
export const getFavoriteIndexKey = (type: FavoriteType, id: string | number) => `${type}-${id}`;

interface PriceReply {
  amount?: number | null;
  currencyCode?: string | null;
  currency?: string | null;
  formattedPrice?: string | null;
}

/** A favourite as the service writes it. A reading also holds some as the phone does: with `merchantName` and `currency`. */
interface FavoriteReply {
  type: string;
  createdAt: string;
  collectionId?: string;
  entity: Omit<ShopFavoriteEntity, 'offer' | 'merchantId'> &
    Pick<ProductFavoriteEntity, 'shopLogoUrl' | 'shopId' | 'availability'> & {
      merchantId?: string | number | null;
      offer?: (ShopFavoriteEntity['offer'] & { starts_at?: string; ends_at?: string }) | null;
      banner_image_url?: string;
      price?: PriceReply | null;
      originalPrice?: PriceReply | null;
      shopName?: string | null;
      merchantName?: string;
    };
}

export const isFavoriteReply = (reply: unknown): reply is FavoriteReply =>
  (reply as Partial<FavoriteReply> | null | undefined)?.entity?.id != null;

export function shopFavoriteFromResponse({ createdAt, entity }: FavoriteReply): FavoriteRecord {
  const { offer } = entity;
  return {
    type: 'SHOP',
    createdAt,
    entity: {
      id: entity.id,
      url: entity.url,
      name: entity.name,
      imageUrl: entity.imageUrl,
      merchantId: entity.merchantId ?? undefined,
      permalink: entity.permalink,
      hasLocations: entity.hasLocations,
      locationsUrl: entity.locationsUrl,
      offer: {
        text: offer?.text,
        url: offer?.url,
        terms: offer?.terms,
        ctaTitle: offer?.ctaTitle,
        teaser: offer?.teaser,
        active: offer?.active,
        startsAt: offer?.starts_at,
        endsAt: offer?.ends_at,
      },
      textBlurb: entity.textBlurb,
      description: entity.description,
      logoUrl: entity.logoUrl,
      merchantPage: entity.merchantPage,
      highlight: entity.highlight,
      bannerImageUrl: entity.banner_image_url,
    },
  };
}

export function productFavoriteFromResponse(favorite: FavoriteReply): FavoriteRecord {
  const { type, createdAt, collectionId, entity } = favorite;
  return {
    type: type as FavoriteType,
    createdAt,
    collectionId,
    entity: {
      id: entity.id,
      url: entity.url,
      name: entity.name,
      imageUrl: addProtocolIfNotPresent(entity.imageUrl),
      price: priceOf(entity.price),
      originalPrice: priceOf(entity.originalPrice),
      merchantId: entity.merchantId ?? 0,
      merchantName: entity.shopName ?? entity.merchantName ?? '',
      shopLogoUrl: entity.shopLogoUrl,
      shopId: entity.shopId,
      availability: entity.availability,
    },
  };
}

const priceOf = (price?: PriceReply | null): FavoritePrice => ({
  amount: price?.amount ? String(price.amount) : null,
  currency: price?.currencyCode ?? price?.currency,
  formattedPrice: respellAmounts(price?.formattedPrice),
});

export function fetchFavoritesStateFromResponse(list: readonly unknown[]): FavoritesMap {
  const favorites: Record<string, FavoriteRecord> = {};
  for (const reply of list.filter(isFavoriteReply)) {
    const { type, entity } = reply;
    if (type !== 'SHOP' && type !== 'PRODUCT') continue;
    const shape = type === 'SHOP' ? shopFavoriteFromResponse : productFavoriteFromResponse;
    favorites[getFavoriteIndexKey(type, entity.id)] = shape(reply);
  }
  return favorites;
}
