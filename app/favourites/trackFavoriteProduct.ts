import { ProductAnalytics } from '../services/analytics/ProductAnalytics';

interface FavoriteProductEvent {
  eventType: 'favorite' | 'unfavorite';
  productName?: string | null;
  linkToMerchant?: string | null;
  merchantId?: string | number | null;
  merchantName?: string | null;
  context?: string;
  price?: string | null;
  categoryName?: string | null;
  categoryId?: string | number | null;
  httpCorrelationId?: string | null;
}

export const trackFavoriteProduct = ({ eventType, ...properties }: FavoriteProductEvent) =>
  ProductAnalytics.logEventWithProps(
    `ShopDirectory - Product - ${eventType === 'favorite' ? 'Favorite' : 'UnFavorite'}`,
    properties,
  );
