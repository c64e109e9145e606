import { dispatch, getState } from '../../base/workflows/dispatch';
import { productAddedSnackBar, storeAddedSnackBar } from '../../favourites/addedSnackBars';
import { addFavoriteFromUrlRequest, addFavoriteRequest } from '../../favourites/store/actions';
import { favoriteErrorSnackBar } from '../../favourites/store/favoriteErrorSnackBar';
import { getStoreItems } from '../../shop/store/selectors';
import { gzipInBase64 } from '../gzipInBase64';

/** False when the store's record is not loaded, so that there is nothing to save. */
export function saveStore(storeId: string | number) {
  const store = getStoreItems(getState())[storeId];
  if (store) {
    dispatch(addFavoriteRequest(store, 'SHOP'));
    dispatch(storeAddedSnackBar(store.id));
  } else {
    dispatch(favoriteErrorSnackBar(undefined));
  }
  return Boolean(store);
}

/** The service reads the product from the page's markup. */
export function saveProduct(shopId: string | number, url: string, markup: string) {
  const html = gzipInBase64(markup);
  dispatch(addFavoriteFromUrlRequest(shopId, 'PRODUCT', url, html));
  const entity = { shopId, url, type: 'PRODUCT', html };
  dispatch(productAddedSnackBar({ type: 'HTML', entity }));
}
