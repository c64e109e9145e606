/*
 * Handles the two presses on a product tile: opening the product and toggling its heart. Both read
 * the record they are handed and track the press with the fields from `eventFields`. A toggle
 * picks one of four ways by the product's favourite and the list it is shown for.
 */
import { dispatch, getState } from '../../base/workflows/dispatch';
import { productAddedSnackBar } from '../../favourites/addedSnackBars';
import { changeHeartInList } from '../../favourites/changeHeartInList';
import { deleteProductFavoriteRequest } from '../../favourites/deleteProductFavoriteRequest';
import { addFavoriteRequest, removeFavoriteRequest } from '../../favourites/store/actions';
import { trackFavoriteProduct } from '../../favourites/trackFavoriteProduct';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getLogProductListingCategoryMobEvents } from '../../services/flags/store/selectors';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import type { ProductRecord } from '../store/records';
import { getHttpCorrelationId } from '../store/searchSelectors';
import { type TilePlace, trackUserClick } from './trackUserClick';

export interface ProductPlace extends TilePlace {
  collectionName?: string;
}

const eventFields = (product: ProductRecord, { categoryName, categoryId }: TilePlace) => ({
  categoryName,
  categoryId,
  merchantName: product.merchantName,
  merchantId: product.merchantId,
  productName: product.name,
  linkToMerchant: product.productUrl,
  httpCorrelationId: getHttpCorrelationId(getState()),
});

export function openProduct(product: ProductRecord, place: ProductPlace) {
  const { name, merchantName, merchantId, storeId, productUrl: url } = product;
  const isFavorite = Boolean(product.favorite);
  const country = getCountryCode(getState());
  // The flag governs just this event. The click below is tracked either way.
  if (getLogProductListingCategoryMobEvents(getState())) {
    ProductAnalytics.logEventWithProps('ShopDirectory - Product - Click', {
      ...eventFields(product, place),
      productPrice: product.price,
      position: place.position,
      country,
      isFavorite,
      collectionName: place.collectionName,
    });
  }
  trackUserClick({ ...place, merchantName, merchantId, url, country, pageName: name });
  // A product without an address is tracked but opens nothing.
  if (url) openLinkingURL({ url, storeId, merchantId, isFavorited: isFavorite, isProduct: true });
}

export function toggleFavoriteProduct(
  product: ProductRecord,
  place: TilePlace,
  wishlistId?: string,
  onRefused?: () => void,
) {
  const { favorite, price } = product;
  // The order matters: a favourite in a collection must be caught before the plain one, and
  // `wishlistId` counts only while there is no favourite. `onRefused` is handed on just by the two
  // ways that deal with lists.
  if (favorite?.collectionId) deleteProductFavoriteRequest(favorite, dispatch, onRefused);
  else if (favorite) dispatch(removeFavoriteRequest(favorite));
  else if (wishlistId)
    changeHeartInList(
      { listId: wishlistId, productId: product.id, isFull: true },
      dispatch,
      onRefused,
    );
  else addToFavorites(product);
  // `favorite` was read before the change, so a filled heart is reported as `unfavorite`.
  trackFavoriteProduct({
    eventType: favorite ? 'unfavorite' : 'favorite',
    ...eventFields(product, place),
    context: place.context,
    price,
  });
}

function addToFavorites(product: ProductRecord) {
  dispatch(addFavoriteRequest(product, 'PRODUCT'));
  // The message is dispatched right after the request, without waiting for an answer.
  dispatch(productAddedSnackBar({ type: 'PRODUCT', entity: product }));
}
