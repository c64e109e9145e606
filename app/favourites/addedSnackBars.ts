import { getState } from '../base/workflows/dispatch';
import { t } from '../i18n/translator';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { getIsOffline } from '../services/device/store/selectors';
import { queueSnackBar } from '../ui/snackBar/store/actions';
import type { WishedProduct } from './sheets/moveToWishlist';
import { getFavoriteIndexKey } from './store/records';
import { getAddFavoriteError, getFavorites } from './store/selectors';

// Said at the press, before the service has answered: each holds until the service refuses, and offline not at all.

const addedSnackBar = (
  config: Omit<Parameters<typeof queueSnackBar>[0], 'isTrue'>,
  isSaved: (state: StoreState) => boolean,
) => {
  const wasOffline = getIsOffline(getState());
  return queueSnackBar({
    ...config,
    displayType: 'SUCCESS',
    channel: 'favorites',
    isTrue: () => !wasOffline && isSaved(getState()),
  });
};

export const storeAddedSnackBar = (id: string | number) =>
  addedSnackBar(
    { message: t('favorites.wishlists.favoriteStoreAdded') },
    (state) => getFavoriteIndexKey('SHOP', id) in getFavorites(state),
  );

/** Also leads to the wishlists. */
export const productAddedSnackBar = (product: WishedProduct) =>
  addedSnackBar(
    {
      message: t('favorites.wishlists.favoriteProductAdded'),
      ctaText: t('favorites.wishlists.addToList'),
      ctaAction: () => ProductAnalytics.logEvent('Favorite - Add to list - Click'),
      navigationAction: { routeName: 'addFavoriteToWishlistBottomSheet', params: product },
    },
    // Which product a page shows only the answer tells.
    (state) =>
      product.entity?.id
        ? getFavoriteIndexKey('PRODUCT', product.entity.id) in getFavorites(state)
        : !getAddFavoriteError(state),
  );
