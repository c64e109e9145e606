import { t } from '../../i18n/translator';
import type { ProductRecord, StoreRecord } from '../../shop/store/records';
import type { FavoriteRecord, FavoritesMap } from './records';

/** The records that the favourites point to. One whose store is not loaded yet is left out. */
export function populateFavorites(
  favorites: FavoritesMap,
  storeItems: Readonly<Record<string, StoreRecord>>,
  productItems: Readonly<Record<string, ProductRecord>>,
) {
  const stores: StoreRecord[] = [];
  const products: ProductRecord[] = [];
  for (const favorite of Object.values(favorites)) {
    const { type, entity } = favorite;
    if (type === 'SHOP') {
      const store = storeItems[entity.id];
      if (store) stores.push(store);
    } else if (type === 'PRODUCT') {
      const store = storeItems[entity.shopId ?? ''];
      const product = productItems[entity.id] ?? (store && productFromFavorite(favorite, store));
      if (product) products.push(product);
    }
  }
  return { products, stores };
}

interface Marked {
  favorite?: Pick<FavoriteRecord, 'createdAt'> | null;
}

/** Newest first. */
export const sortByFavoriteCreatedAt = <Item extends Marked>(list?: readonly Item[] | null) =>
  [...(list ?? [])].sort((one, other) => savedAt(other) - savedAt(one));

const savedAt = ({ favorite }: Marked) => Date.parse(favorite?.createdAt ?? '') || 0;

export function productFromFavorite(favorite: FavoriteRecord, store?: StoreRecord): ProductRecord {
  const { entity } = favorite;
  return {
    id: entity.id,
    inStock: false,
    mainImage: entity.imageUrl ?? store?.mainImage ?? '',
    merchantId: Number(entity.merchantId) || 0,
    merchantName: entity.merchantName,
    name: entity.name ?? t('favorites.productPlaceholder', { name: store?.name ?? '' }),
    price: entity.price?.amount ?? '',
    currencyCode: entity.price?.currency,
    priceFormatted: entity.price?.formattedPrice ?? '',
    originalPriceFormatted: entity.originalPrice?.formattedPrice ?? null,
    productUrl: entity.url,
    storeId: Number(entity.shopId) || 0,
    type: favorite.type,
    updatedAt: favorite.createdAt,
    favorite,
    merchantLogoUrl: store?.logo ?? '',
  };
}
