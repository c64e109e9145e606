import { dispatch, getState } from '../../base/workflows/dispatch';
import { deleteProductFavoriteRequest } from '../../favourites/deleteProductFavoriteRequest';
import { dispatchForThisConsumer } from '../../favourites/dispatchForThisConsumer';
import { productAddedSnackBar } from '../../favourites/productAddedSnackBar';
import { addFavoriteRequest, removeFavoriteRequest } from '../../favourites/store/actions';
import { favoriteErrorSnackBar } from '../../favourites/store/favoriteErrorSnackBar';
import { trackFavoriteProduct } from '../../favourites/trackFavoriteProduct';
import { currentLocale } from '../../i18n/translator';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getLogProductListingCategoryMobEvents } from '../../services/flags/store/selectors';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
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
  if (url) openLinkingURL({ url, storeId, merchantId, isFavorited: isFavorite, isProduct: true });
}

export function toggleFavoriteProduct(
  product: ProductRecord,
  place: TilePlace,
  wishlistId?: string,
  onRefused?: () => void,
) {
  const { favorite, price } = product;
  if (favorite?.collectionId) deleteProductFavoriteRequest(favorite, dispatch, onRefused);
  else if (favorite) dispatch(removeFavoriteRequest(favorite));
  else if (wishlistId) addToWishlist(product, wishlistId, onRefused);
  else addToFavorites(product);
  trackFavoriteProduct({
    eventType: favorite ? 'unfavorite' : 'favorite',
    ...eventFields(product, place),
    context: place.context,
    price,
  });
}

function addToWishlist({ id }: ProductRecord, listId: string, onRefused?: () => void) {
  const tell = dispatchForThisConsumer(dispatch);
  mobileApiProxyClient
    .postProductFavorite({ listId, locale: currentLocale(), type: 'PRODUCT', attributes: { id } })
    .catch((error) => {
      tell(favoriteErrorSnackBar(error));
      onRefused?.();
    });
}

function addToFavorites(product: ProductRecord) {
  dispatch(addFavoriteRequest(product, 'PRODUCT'));
  dispatch(productAddedSnackBar({ type: 'PRODUCT', entity: product }));
}
