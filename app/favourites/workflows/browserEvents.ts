import { select, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { getStoreItems } from '../../shop/store/selectors';
import {
  ADD_FAVORITE_FROM_URL_SUCCESS,
  REMOVE_FAVORITE_REQUEST,
  type removeFavoriteRequest,
} from '../store/actions';
import {
  type FavoriteRecord,
  isFavoriteReply,
  productFavoriteFromResponse,
} from '../store/records';
import { trackFavoriteProduct } from '../trackFavoriteProduct';

function* describe({ entity }: FavoriteRecord) {
  const store = (yield* select(getStoreItems))[entity.shopId ?? ''];
  return {
    productName: entity.name,
    linkToMerchant: store?.storeUrl,
    merchantName: store?.name ?? 'unknown',
    merchantId: store?.merchantId ?? 0,
    context: 'in-app-browser',
    price: entity.price?.amount,
  };
}

export const watchAddFavoriteFromUrlSuccess = guarded<{ type: string; data?: { data?: unknown } }>(
  takeEvery,
  ADD_FAVORITE_FROM_URL_SUCCESS,
  function* trackAdd({ data }) {
    if (!isFavoriteReply(data?.data)) return;
    const event = yield* describe(productFavoriteFromResponse(data.data));
    trackFavoriteProduct({
      ...event,
      eventType: 'favorite',
      linkToMerchant: event.linkToMerchant ?? '',
    });
  },
);

/** The event goes out at the request, whatever the service answers. */
export const watchRemoveFavoriteRequestSuccess = guarded<ReturnType<typeof removeFavoriteRequest>>(
  takeEvery,
  REMOVE_FAVORITE_REQUEST,
  function* trackRemoval({ favorite, inAppBrowser }) {
    if (favorite.type !== 'PRODUCT' || !inAppBrowser) return;
    trackFavoriteProduct({ ...(yield* describe(favorite)), eventType: 'unfavorite' });
  },
);
