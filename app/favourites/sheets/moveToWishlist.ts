/*
 * Saves a product or a browsed page into a wishlist and then brings the phone's copy into line.
 * `send` posts it and `lookUp` reads the list to see whether it arrived; both give the same shape,
 * so `show` can take either. `show` runs on the first result or later, from the callback of
 * `sendOrLookUp`. What it dispatches goes through `tell`, which is made at the start and so
 * belongs to the consumer who asked.
 */
import { fromHere } from '../../base/navigation/fromHere';
import { dispatch, getState } from '../../base/workflows/dispatch';
import { currentLocale, t } from '../../i18n/translator';
import type { WishlistRecord } from '../../services/typed/calls/wishlists';
import { mobileApiProxyClient } from '../../services/typed/mobileApiProxyClient';
import { updateProductFavorite } from '../../shop/store/productActions';
import { getProductItems } from '../../shop/store/productSelectors';
import { getStoreItems } from '../../shop/store/selectors';
import { queueSnackBar } from '../../ui/snackBar/store/actions';
import { dispatchForThisConsumer } from '../dispatchForThisConsumer';
import { errorNotice } from '../errorNotice';
import { sendOrLookUp } from '../sendOrLookUp';
import { addProductFavoriteCache, removeFavoriteRequest } from '../store/actions';
import { extractAddFavoriteErrorMessage } from '../store/extractAddFavoriteErrorMessage';
import { populateFavorites, productFromFavorite } from '../store/favoritesHelpers';
import { productFavoriteFromResponse } from '../store/records';
import { getFavorites } from '../store/selectors';

/** A product of the directory, or the page that the in-app browser shows. */
export type WishedProduct = {
  /**
   * `PRODUCT` is recognised by its id; the other two count as a page and are recognised by `url`.
   */
  type: 'PRODUCT' | 'URL' | 'HTML';
  entity?: { id?: string; shopId?: string | number; url?: string; html?: string; type?: string };
};

/** Puts the product into the list and takes it out of the default one. Never fails: a snack bar says what went wrong. */
export async function moveToWishlist(
  { type, entity }: WishedProduct,
  list: WishlistRecord,
  isNewList = false,
) {
  const tell = dispatchForThisConsumer(dispatch);
  const here = fromHere();
  const isPage = type !== 'PRODUCT';
  const wish = { listId: list.id, locale: currentLocale() };
  // The posted type is `PRODUCT` in both cases. A page sends all of its `entity`, a product of the
  // directory just its id.
  const send = () =>
    mobileApiProxyClient.postProductFavorite({
      ...wish,
      type: 'PRODUCT',
      attributes: isPage ? { ...entity } : { id: entity?.id },
    });
  async function lookUp() {
    const { data } = await mobileApiProxyClient.getFavoriteProductWishlistItems(wish);
    const item = data.data.find(({ entity: { id, url } }) =>
      isPage ? url === entity?.url : id === entity?.id,
    );
    // Wrapped like the reply to `send`; `undefined` says that the list doesn't hold the product.
    return item && { data: { data: item } };
  }
  function show({ data }: Awaited<ReturnType<typeof send>>) {
    const favorite = productFavoriteFromResponse(data.data);
    // Read after the wait rather than before it, so that favourites saved or removed in between
    // are taken into account.
    const state = getState();
    const stores = getStoreItems(state);
    const { products } = populateFavorites(getFavorites(state), stores, getProductItems(state));
    // The removal has to come before the add: both concern the same product id, and the other way
    // round it could take out the favourite just added.
    if (products.some(({ id }) => id === favorite.entity.id))
      tell(removeFavoriteRequest(favorite, isPage));
    tell(addProductFavoriteCache(favorite));
    // A product of the directory also has a record in the shop's state, which must learn its
    // `collectionId`; a page skips this.
    if (!isPage) {
      const product = productFromFavorite(favorite, stores[favorite.entity.shopId ?? '']);
      tell(updateProductFavorite(product, favorite.collectionId));
    }
    if (isNewList) tell(listCreatedSnackBar(list));
  }
  try {
    // A late look-up that finds nothing changes nothing. An error thrown by the awaited `show`
    // ends in the `catch` too.
    show(await sendOrLookUp(send, lookUp, (found) => found && show(found)));
  } catch (error) {
    tell(errorNotice(extractAddFavoriteErrorMessage(error), here));
  }
}

/**
 * The button leads to the new list, whose page takes the name as `listName` and the id as
 * `listId`.
 */
const listCreatedSnackBar = ({ id, name, isDefault }: WishlistRecord) =>
  queueSnackBar({
    message: t('favorites.wishlists.listCreated'),
    ctaText: t('favorites.wishlists.shopFavorites'),
    navigationAction: {
      routeName: 'favoriteProductWishlistDetail',
      params: { listName: name, listId: id, isDefault },
    },
    displayType: 'SUCCESS',
    channel: 'favorites',
  });
