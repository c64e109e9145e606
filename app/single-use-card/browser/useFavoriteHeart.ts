import { type RefObject, useMemo, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { deleteProductFavoriteRequest } from '../../favourites/deleteProductFavoriteRequest';
import {
  removeFavoriteRequest,
  updateShowFavoritesBrowserTooltip,
} from '../../favourites/store/actions';
import { getFavoriteByUrl } from '../../favourites/store/getFavoriteByUrl';
import { getFavoriteIndexKey } from '../../favourites/store/records';
import { getAddFavoriteError, getFavorites, getIsFetching } from '../../favourites/store/selectors';
import type { WebViewHandle } from '../../platform/WebView';
import { cleanUrl } from '../../services/request/cleanUrl';
import { dontShowTooltipAgain } from './FavoritesBrowserTooltip';
import { CAPTURE_SCRIPT } from './pageScripts';
import { saveProduct, saveStore } from './saveFavoritePage';

interface Visit {
  storeId?: string | number | null;
  isProduct?: boolean;
  /** Until the page's address is known. */
  isFavorited?: boolean;
  firstUrl: string;
  currentUrl: string;
  /** The next page is on its way: nobody knows which one a press would save. */
  isOnItsWay: boolean;
}

/** The heart saves the store on its first page, and every other page as a product. */
export function useFavoriteHeart(view: RefObject<WebViewHandle | null>, visit: Visit) {
  const { storeId, isProduct, firstUrl, currentUrl } = visit;
  const dispatch = useDispatch();
  const isStorePage = !isProduct && cleanUrl(firstUrl) === cleanUrl(currentUrl);
  const ofPage = useSelector(useMemo(() => getFavoriteByUrl(currentUrl), [currentUrl]));
  // A store that was just saved has no address until the favourites are fetched again.
  const ofStore = useSelector(getFavorites)[getFavoriteIndexKey('SHOP', String(storeId))];
  const favorite = ofPage ?? (isStorePage ? ofStore : undefined);
  const addError = useSelector(getAddFavoriteError);
  const isFetching = useSelector(getIsFetching);
  /** The address whose markup a press has asked for. */
  const askedFor = useRef<string>(undefined);

  // A press fills the heart until the favourite is there, the add fails or the page changes.
  const [press, setPress] = useState<{ url: string; earlierError: unknown }>();
  const hasFailed = addError !== null && addError !== press?.earlierError;
  const isSaving = press?.url === currentUrl && !favorite && !hasFailed;
  if (press && !isSaving) setPress(undefined);
  const isFull = currentUrl ? isSaving || Boolean(favorite) : Boolean(visit.isFavorited);

  function onPress() {
    if (!isFull && storeId) {
      setPress({ url: currentUrl, earlierError: addError });
      askedFor.current = currentUrl;
      view.current?.injectJavaScript(CAPTURE_SCRIPT);
    } else if (favorite?.type === 'PRODUCT' && favorite.collectionId) {
      deleteProductFavoriteRequest(favorite, dispatch);
    } else if (favorite) {
      dispatch(removeFavoriteRequest(favorite, true));
    }
    dispatch(updateShowFavoritesBrowserTooltip(false));
    dontShowTooltipAgain();
  }

  /** Any script of a page can post markup: it counts once for each press. */
  function takeMarkup(markup: string) {
    const isAskedFor = askedFor.current === currentUrl;
    askedFor.current = undefined;
    if (!isAskedFor || !storeId) return;
    if (!isStorePage) {
      saveProduct(storeId, currentUrl, markup);
    } else if (!saveStore(storeId)) {
      setPress(undefined);
    }
  }

  const disabled = isFetching || !currentUrl || visit.isOnItsWay;
  return { button: { favorite: isFull, disabled, onPress }, takeMarkup };
}
