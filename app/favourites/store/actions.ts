/*
 * Defines the action types of the favourites and the functions that build the actions, for the
 * screens, the background work and the reducer to share. A `REQUEST` type has `SUCCESS` and
 * `FAILURE` types beside it for the result. `FavoritesAction` gathers the actions for typed
 * handling: those with a creator are derived from its return type, and results without a creator
 * are written out by hand.
 */
import { now } from '../../platform/clock';
import type { ProductRecord, StoreRecord } from '../../shop/store/records';
import type { FavoriteRecord, FavoriteType } from './records';

/**
 * Redux hands every action to every reducer, so the strings must be unique in the whole app; the
 * prefix sees to that.
 */
export const FETCH_FAVORITES_REQUEST = 'favorites/FETCH_FAVORITES_REQUEST';
export const FETCH_FAVORITES_SUCCESS = 'favorites/FETCH_FAVORITES_SUCCESS';
export const FETCH_FAVORITES_FAILURE = 'favorites/FETCH_FAVORITES_FAILURE';
/**
 * This group is for an entity whose id is known, a store or a product; a browsed page goes by the
 * `FROM_URL` group.
 */
export const ADD_FAVORITE_REQUEST = 'favorites/ADD_FAVORITE_REQUEST';
export const ADD_FAVORITE_SUCCESS = 'favorites/ADD_FAVORITE_SUCCESS';
export const ADD_FAVORITE_FAILURE = 'favorites/ADD_FAVORITE_FAILURE';
export const ADD_PRODUCT_FAVORITE_CACHE = 'favorites/ADD_PRODUCT_FAVORITE_CACHE';
export const CLEAR_ADD_FAVORITE_FAILURE = 'favorites/CLEAR_ADD_FAVORITE_FAILURE';
/**
 * The request of this group carries a shop and an address but no id, so unlike
 * `ADD_FAVORITE_REQUEST` it brings no ready favourite along.
 */
export const ADD_FAVORITE_FROM_URL_REQUEST = 'favorites/ADD_FAVORITE_FROM_URL_REQUEST';
export const ADD_FAVORITE_FROM_URL_SUCCESS = 'favorites/ADD_FAVORITE_FROM_URL_SUCCESS';
export const ADD_FAVORITE_FROM_URL_FAILURE = 'favorites/ADD_FAVORITE_FROM_URL_FAILURE';
export const REMOVE_FAVORITE_REQUEST = 'favorites/REMOVE_FAVORITE_REQUEST';
export const REMOVE_FAVORITE_CACHE = 'favorites/REMOVE_FAVORITE_CACHE';
export const REMOVE_FAVORITE_SUCCESS = 'favorites/REMOVE_FAVORITE_SUCCESS';
/**
 * Carries the favourite back, so that a refused removal can put it into the map again.
 */
export const REMOVE_FAVORITE_FAILURE = 'favorites/REMOVE_FAVORITE_FAILURE';
export const UPDATE_SHOW_FAVORITES_BROWSER_TOOLTIP =
  'favorites/UPDATE_SHOW_FAVORITES_BROWSER_TOOLTIP';
export const UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP = 'favorites/UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP';
export const UPDATE_SHOW_FAVORITES_BUDGETING_TOOLTIP =
  'favorites/UPDATE_SHOW_FAVORITES_BUDGETING_TOOLTIP';
export const UPDATE_SHOW_FAVORITES_IN_BUDGETING_MODE =
  'favorites/UPDATE_SHOW_FAVORITES_IN_BUDGETING_MODE';
/**
 * This action holds a function, so it can't be serialised and restored. Neither this type nor the
 * next is part of `FavoritesAction`, so code typed by that union can't narrow to them.
 */
export const LOOK_UP_LATER = 'favorites/LOOK_UP_LATER';
export const LOAD_FAVORITES_NOTIFICATION_STATE = 'favorites/LOAD_FAVORITES_NOTIFICATION_STATE';

/** `look` fails as long as nobody can tell what became of a wishlist call. */
export const lookUpLater = (look: () => Promise<unknown>) =>
  ({ type: LOOK_UP_LATER, look }) as const;

export const fetchFavoritesRequest = () => ({ type: FETCH_FAVORITES_REQUEST }) as const;

/** `favorite` is what stands for it until the next fetch. */
export function addFavoriteRequest(entity: StoreRecord | ProductRecord, type: FavoriteType) {
  const { id } = entity;
  // Holds just the id of the entity; its other fields stay in `payload.entity`. The time is
  // written as UTC text, like the times from the service: 1709287200000 becomes
  // `2024-03-01T10:00:00.000Z`.
  const favorite: FavoriteRecord = {
    type,
    createdAt: new Date(now()).toISOString(),
    entity: { id },
  };
  // `favorite` stands beside `payload` and not in it, because a failure repeats only the payload,
  // as `addFavoriteRequestPayload`.
  return { type: ADD_FAVORITE_REQUEST, payload: { id, type, entity }, favorite } as const;
}

/** Changes only the phone's copy: the caller tells the service, through a wishlist call. */
export const addProductFavoriteCache = (favorite: FavoriteRecord) =>
  ({
    type: ADD_PRODUCT_FAVORITE_CACHE,
    payload: { id: favorite.entity.id, favorite, type: 'PRODUCT' },
  }) as const;

export const clearAddFavoriteFailure = () => ({ type: CLEAR_ADD_FAVORITE_FAILURE }) as const;

/** `content` is the page, compressed with gzip, in base64. */
export const addFavoriteFromUrlRequest = (
  shopId: string | number,
  type: FavoriteType,
  url: string,
  content?: string,
) =>
  ({
    type: ADD_FAVORITE_FROM_URL_REQUEST,
    payload: { type, shopId, url, ...(content ? { html: { content, compression: 'gzip' } } : {}) },
  }) as const;

/** For a favourite without `collectionId`; the others go by `deleteProductFavoriteRequest`. */
export const removeFavoriteRequest = (favorite: FavoriteRecord, inAppBrowser = false) =>
  ({ type: REMOVE_FAVORITE_REQUEST, favorite, inAppBrowser }) as const;

/** Changes only the phone's copy: the caller tells the service, through a wishlist call. */
export const removeFavoriteCache = (favorite: FavoriteRecord, inAppBrowser = false) =>
  ({ type: REMOVE_FAVORITE_CACHE, favorite, inAppBrowser }) as const;

/**
 * This setter and the three after it carry the wanted value and don't ask for a toggle, so sending
 * one twice asks for the same thing. Each names its value after the field it concerns.
 */
export const updateShowFavoritesBrowserTooltip = (show: boolean) =>
  ({ type: UPDATE_SHOW_FAVORITES_BROWSER_TOOLTIP, showFavoritesBrowserTooltip: show }) as const;

export const updateShowFavoritesIntroTooltip = (show: boolean) =>
  ({ type: UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP, showFavoritesIntroTooltip: show }) as const;

export const updateShowFavoritesBudgetingTooltip = (show: boolean) =>
  ({ type: UPDATE_SHOW_FAVORITES_BUDGETING_TOOLTIP, showFavoritesBudgetingTooltip: show }) as const;

export const updateShowFavoritesInBudgetingMode = (on: boolean) =>
  ({ type: UPDATE_SHOW_FAVORITES_IN_BUDGETING_MODE, showFavoritesInBudgetingMode: on }) as const;

export const loadFavoritesNotificationState = () =>
  ({ type: LOAD_FAVORITES_NOTIFICATION_STATE }) as const;

/**
 * A new creator has to be listed here, or a reducer typed by this union won't know its action. The
 * `as const` in the creators is essential: without it `type` would widen to `string`, and a
 * `switch` could no longer tell the actions apart. In the results written by hand, `data` and
 * `error` are optional, which forces a reader to handle an answer without them.
 */
export type FavoritesAction =
  | ReturnType<
      | typeof fetchFavoritesRequest
      | typeof addFavoriteRequest
      | typeof addProductFavoriteCache
      | typeof clearAddFavoriteFailure
      | typeof addFavoriteFromUrlRequest
      | typeof removeFavoriteRequest
      | typeof removeFavoriteCache
      | typeof updateShowFavoritesBrowserTooltip
      | typeof updateShowFavoritesIntroTooltip
      | typeof updateShowFavoritesBudgetingTooltip
      | typeof updateShowFavoritesInBudgetingMode
    >
  | { type: typeof FETCH_FAVORITES_SUCCESS; data?: { data?: unknown } }
  | { type: typeof FETCH_FAVORITES_FAILURE; error?: unknown }
  | {
      type: typeof ADD_FAVORITE_FAILURE;
      /**
       * Left `unknown`, as anything can be thrown; `extractAddFavoriteErrorMessage` copes with
       * null and with errors that have no body.
       */
      error?: unknown;
      /**
       * Repeats what the request carried. Its `type` and `id` are the two parts of a key in the
       * map, such as `SHOP-9`, so the failed add can be found again.
       */
      addFavoriteRequestPayload?: ReturnType<typeof addFavoriteRequest>['payload'];
    }
  | { type: typeof ADD_FAVORITE_FROM_URL_SUCCESS; data?: { data?: unknown } }
  | { type: typeof ADD_FAVORITE_FROM_URL_FAILURE; error?: unknown }
  | { type: typeof REMOVE_FAVORITE_FAILURE; error?: unknown; favorite?: FavoriteRecord };
