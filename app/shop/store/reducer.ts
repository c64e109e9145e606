/*
 * Keeps the stores of the shop: category pages, featured and recommended stores, search results,
 * filters, the selected tab and the favourite marks. `storeReducer` lets `stateAfter` handle the
 * action first and then brings `listRequests` up to date with the same action. The cases mostly
 * set progress and failure fields, while `storeReplies` shapes the answers and `favoriteMarks`
 * does the marking. One store can lie in four parts of the state at once, so a change of favourite
 * goes through all four.
 */
import { RESET_TAB } from '../../base/navigation/navigationActions';
import { RESET } from '../../base/navigation/records';
import * as favourites from '../../favourites/store/actions';
import type { FavoriteRecord, FavoritesMap } from '../../favourites/store/records';
import * as stores from './actions';
import {
  GET_RECOMMENDED_CATEGORY_SUCCESS,
  type getRecommendedCategory,
  LIST_FEATURED_CATEGORIES_SUCCESS,
} from './categoryActions';
import { failureOf, noFailure } from './failures';
import * as marks from './favoriteMarks';
import { listRequestsAfter } from './listRequests';
import { LIST_LOCATIONS_SUCCESS } from './locationsActions';
import type { ShopAction } from './ShopAction';
import { initialState, type StoresState } from './state';
import * as replies from './storeReplies';

/**
 * A request for a further page raises both flags and one for a first page just `isFetching`.
 * Lowering both ends either kind.
 */
const listEnded = { isFetching: false, isFetchingPagination: false };
/**
 * `isFetchingPagination` serves category lists and searches alike, so both endings lower it.
 */
const searchEnded = { isFetchingSearch: false, isFetchingPagination: false };

export function storeReducer(state = initialState, action: ShopAction): StoresState {
  // The order counts: `listRequestsAfter` must see the requests as `stateAfter` left them.
  const next = stateAfter(state, action);
  const listRequests = listRequestsAfter(next.listRequests, action);
  // Hands back `next` itself when the requests are the same object. An action that changes nothing
  // thus keeps the old state reference, and views that compare references need not render again.
  return listRequests === next.listRequests ? next : { ...next, listRequests };
}

function stateAfter(state: StoresState, action: ShopAction): StoresState {
  const { category, data, favorites, favorite, addFavoriteRequestPayload } = action;
  switch (action.type) {
    case stores.PRELOAD_STORES:
      // Clears an earlier failure but raises no flag.
      return { ...state, ...noFailure };

    case stores.LIST_CATEGORY_STORES_REQUEST:
      return {
        ...state,
        ...noFailure,
        isFetching: true,
        isFetchingPagination: Boolean(action.pagination),
      };
    case stores.LIST_CATEGORY_STORES_SUCCESS:
      return { ...state, ...replies.categoryPage(state, action), ...listEnded };
    case stores.LIST_CATEGORY_STORES_FAILURE:
      // The flags go down even if `failureOf` has nothing to report, since spreading nothing adds
      // nothing.
      return { ...state, ...failureOf(action, 'errors.default2'), ...listEnded };

    case stores.LIST_CATEGORY_FEATURED_STORES_REQUEST:
      return { ...state, ...noFailure, isFetchingFeatured: true };
    case stores.LIST_CATEGORY_FEATURED_STORES_SUCCESS:
      // Without a category only the flag changes.
      return {
        ...state,
        ...(category &&
          replies.featuredStoresStateFromResponse(
            category,
            data,
            favorites,
            state.featuredCategoryStores,
          )),
        isFetchingFeatured: false,
      };
    // Works in either order: a message from the list that came first is kept, and one that comes
    // later overwrites the message set here.
    case stores.LIST_CATEGORY_FEATURED_STORES_FAILURE:
      // The list is asked for at the same time, and its failure is the one that the page explains.
      return { ...state, ...(!state.errorMessage && failureOf(action)), isFetchingFeatured: false };

    case stores.LIST_RECOMMENDED_STORES_REQUEST:
      // None of the three cases for recommended stores touches the error fields, so a failure here
      // shows no message.
      return { ...state, isFetchingRecommended: true };
    case stores.LIST_RECOMMENDED_STORES_SUCCESS:
      // The new list replaces the old one whole, and its marks come from the favourites sent with
      // the action.
      return {
        ...state,
        recommendedStores: marks.addFavoritesToStoresInArray(
          favorites,
          replies.recommendedStoresStateFromResponse(data).recommendedStores,
        ),
        isFetchingRecommended: false,
      };
    case stores.LIST_RECOMMENDED_STORES_FAILURE:
      return { ...state, isFetchingRecommended: false };
    case GET_RECOMMENDED_CATEGORY_SUCCESS:
      // The compiler does not check this cast. Only the case label ties the action to the type, so
      // the two must be changed together.
      return replies.applyRecommendedCategory(
        state,
        action as unknown as ReturnType<typeof getRecommendedCategory>,
      );

    case stores.SEARCH_STORES_REQUEST:
      return { ...state, isFetchingSearch: true };
    case stores.SEARCH_STORES_PAGINATE:
      return { ...state, isFetchingPagination: true };
    case stores.SEARCH_STORES_SUCCESS:
      return { ...state, ...replies.searchPage(state, action), ...searchEnded };
    case stores.SEARCH_STORES_AUTOCOMPLETE_SUCCESS:
      return { ...state, ...replies.autocompletions(state, action), ...searchEnded };
    case stores.SEARCH_STORES_FAILURE:
      // The results of the earlier search stay in place.
      return { ...state, ...searchEnded };

    case stores.FETCH_STORES_SUCCESS:
      return { ...state, ...replies.fetchedStores(state, action) };
    case LIST_FEATURED_CATEGORIES_SUCCESS:
    case LIST_LOCATIONS_SUCCESS:
      // `locationsReducer` takes the locations from the same answer, while the stores that came
      // with them are taken in here.
      return { ...state, ...replies.includedStores(state, action) };

    case stores.TOGGLE_FILTER:
      return { ...state, activeFilters: toggled(state.activeFilters, String(action.filter)) };
    case stores.CLEAR_FILTERS:
      return { ...state, activeFilters: [] };
    case stores.SET_SORT_ORDER:
      return { ...state, activeSort: String(action.order) };
    case stores.STORE_TAB_SELECTED:
      // The error message goes with the tab that is left.
      return { ...state, selectedStoreTab: String(action.tab), errorMessage: null };
    case RESET:
      return { ...state, selectedStoreTab: initialState.selectedStoreTab };
    // In the newest design a link opens the map, and nothing else on an iPhone leads back.
    case RESET_TAB:
      // Resetting another tab returns the very same state.
      return action.tabName === 'storeDirectory'
        ? { ...state, selectedStoreTab: initialState.selectedStoreTab }
        : state;

    case favourites.FETCH_FAVORITES_SUCCESS:
      // Unlike the single changes below, this goes over the stores with the whole set of
      // favourites.
      return withFavorites(state, marks.transformResponseToFavorites(data?.data));
    // Marks the store before the server has answered. `ADD_FAVORITE_FAILURE` takes the mark off
    // again, and in the same way a failed removal puts back the favourite that its action carries.
    case favourites.ADD_FAVORITE_REQUEST:
      return favorite?.type === 'SHOP' ? mark(state, favorite) : state;
    case favourites.REMOVE_FAVORITE_FAILURE:
      return action.error && favorite?.type === 'SHOP' ? mark(state, favorite) : state;
    case favourites.ADD_FAVORITE_FAILURE:
      // A failed add is undone by the id in its original payload, and only when the action has an
      // `error`.
      return action.error && addFavoriteRequestPayload?.type === 'SHOP'
        ? unmark(state, addFavoriteRequestPayload.id)
        : state;
    case favourites.REMOVE_FAVORITE_REQUEST:
      return favorite?.type === 'SHOP' ? unmark(state, favorite.entity.id) : state;

    default:
      return state;
  }
}

/**
 * With ['a', 'b'], toggling 'b' gives ['a'] and toggling 'c' gives ['a', 'b', 'c']. The array is a
 * new one either way.
 */
const toggled = (filters: readonly string[], filter: string) =>
  filters.includes(filter) ? filters.filter((other) => other !== filter) : [...filters, filter];

/**
 * Covers the same four places as `mark` and `unmark`. If another part of the state comes to hold
 * copies of stores, it must be added to all three, or its marks go stale.
 */
function withFavorites(state: StoresState, favorites: FavoritesMap): StoresState {
  return {
    ...state,
    items: marks.markExactly(state.items, favorites, 'SHOP'),
    searchResults: marks.addFavoritesToStoresInArray(favorites, state.searchResults),
    featuredCategoryStores: marks.setFavoritesInCategories(favorites, state.featuredCategoryStores),
    recommendedStores: marks.addFavoritesToStoresInArray(favorites, state.recommendedStores),
  };
}

/**
 * Takes the whole favourite, because that is what the store's records keep.
 */
const mark = (state: StoresState, favorite: FavoriteRecord): StoresState => ({
  ...state,
  items: marks.addFavoriteToStoreInDict(favorite, state.items),
  searchResults: marks.addFavoriteToStoreInArray(favorite, state.searchResults),
  featuredCategoryStores: marks.addFavoriteToStoreCategories(
    favorite,
    state.featuredCategoryStores,
  ),
  recommendedStores: marks.addFavoriteToStoreInArray(favorite, state.recommendedStores),
});

/**
 * Needs just the store's id, which is all that a failed add and a requested removal have in
 * common.
 */
const unmark = (state: StoresState, id: string | number): StoresState => ({
  ...state,
  items: marks.removeFavoriteFromStoreInDict(id, state.items),
  searchResults: marks.removeFavoriteFromStoreInArray(id, state.searchResults),
  featuredCategoryStores: marks.removeFavoriteFromStoreCategories(id, state.featuredCategoryStores),
  recommendedStores: marks.removeFavoriteFromStoreInArray(id, state.recommendedStores),
});
