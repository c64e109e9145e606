import { currentLocale } from '../i18n/translator';
import { mobileApiProxyClient } from '../services/typed/mobileApiProxyClient';
import { type Dispatch, dispatchForThisConsumer } from './dispatchForThisConsumer';
import { addProductFavoriteCache, removeFavoriteCache } from './store/actions';
import { favoriteErrorSnackBar } from './store/favoriteErrorSnackBar';
import type { FavoriteRecord } from './store/records';

/** For a product with a `collectionId`; all other favourites go by `removeFavoriteRequest`. */
export function deleteProductFavoriteRequest(
  favorite: FavoriteRecord,
  dispatch: Dispatch,
  onRefused?: () => void,
) {
  const tell = dispatchForThisConsumer(dispatch);
  tell(removeFavoriteCache(favorite));
  mobileApiProxyClient
    .deleteFavoriteProductFromWishlist({
      listId: favorite.collectionId ?? '',
      locale: currentLocale(),
      type: 'PRODUCT',
      attributes: { id: favorite.entity.id },
    })
    .catch((error) => {
      tell(favoriteErrorSnackBar(error));
      tell(addProductFavoriteCache(favorite));
      onRefused?.();
    });
}
