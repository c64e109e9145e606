/*
 * Handles the two presses on a store's tile: opening its shop, and filling or emptying its heart.
 * Both take the store's record and the place of the tile, and report what was pressed to
 * analytics. Opening tells three trackers before the link is handed over; the heart dispatches its
 * request to the store first and logs afterwards.
 */
import { dispatch, getState } from '../../base/workflows/dispatch';
import { storeAddedSnackBar } from '../../favourites/addedSnackBars';
import { addFavoriteRequest, removeFavoriteRequest } from '../../favourites/store/actions';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getInAppBrowserEnabled } from '../../services/flags/store/selectors';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { hasOffer, type StoreRecord } from '../store/records';
import { getHttpCorrelationId } from '../store/searchSelectors';
import { type TilePlace, trackUserClick } from './trackUserClick';

// What the events need of the state is read at the press: no tile is drawn anew for it.

export interface StorePlace extends TilePlace {
  query?: string | null;
  totalResults?: number;
}

export function openStore(store: StoreRecord, place: StorePlace) {
  const { id: storeId, name: merchantName, merchantId, storeUrl: url } = store;
  // A store without an address is neither opened nor counted as a click.
  if (!url) return;
  // The defaults serve the first event: a tile outside a search reports a null query and 0
  // results.
  const { position, context, categoryName, query = null, totalResults = 0 } = place;
  const state = getState();
  ProductAnalytics.logEventWithProps('ShopDirectory - Store - Click', {
    shopUrl: url,
    merchantName,
    merchantId,
    position,
    context,
    httpCorrelationId: getHttpCorrelationId(state),
    categoryName,
    query,
    totalResults,
    hasOffer: hasOffer(store),
    openedWithInAppBrowser: getInAppBrowserEnabled(state),
    isFavorite: Boolean(store.favorite),
  });
  EventTracker.trackEvent('outgoing_link', { outgoingUrl: url });
  // The tag manager gets the country in small letters, so 'AU' is sent as 'au'.
  const country = getCountryCode(state).toLowerCase();
  trackUserClick({ ...place, merchantName, merchantId, url, country, pageName: categoryName });
  openLinkingURL({ url, storeId, merchantId });
}

export function toggleFavoriteStore(store: StoreRecord, { categoryName, context }: TilePlace) {
  const { favorite, name: merchantName, merchantId, storeUrl: shopUrl } = store;
  // The record as drawn decides: a filled heart holds the favourite that the removal needs.
  if (favorite) {
    dispatch(removeFavoriteRequest(favorite));
  } else {
    dispatch(addFavoriteRequest(store, 'SHOP'));
    // The snack bar does not wait for the request's answer.
    dispatch(storeAddedSnackBar(store.id));
  }
  ProductAnalytics.logEventWithProps(
    favorite ? 'ShopDirectory - Store - UnFavorite' : 'ShopDirectory - Store - Favorite',
    { merchantName, merchantId, categoryName, shopUrl, context },
  );
}
