import type { Action } from 'redux';
import * as favorites from './actions';
import { extractAddFavoriteErrorMessage } from './extractAddFavoriteErrorMessage';
import {
  type FavoriteRecord,
  type FavoritesMap,
  type FavoriteType,
  fetchFavoritesStateFromResponse,
  getFavoriteIndexKey,
  isFavoriteReply,
  productFavoriteFromResponse,
} from './records';

interface FavoritesState {
  /** All favourites, or the product of a page. */
  isFetching: boolean;
  favorites: FavoritesMap;
  addFavoriteRequestError: { message: string } | null;
  favoritesIntroTooltipVisible: boolean;
  favoritesBrowserTooltipVisible: boolean;
  isFavoritesInBudgetingMode: boolean;
  favoritesBudgetingTooltipVisible: boolean;
}

declare global {
  interface StoreState {
    favorites: FavoritesState;
  }
}

export const INITIAL_STATE: FavoritesState = {
  isFetching: false,
  favorites: {},
  addFavoriteRequestError: null,
  favoritesIntroTooltipVisible: true,
  favoritesBrowserTooltipVisible: true,
  isFavoritesInBudgetingMode: false,
  favoritesBudgetingTooltipVisible: true,
};

export function favoritesReducer(state = INITIAL_STATE, action: Action): FavoritesState {
  const change = changeOf(state, action as favorites.FavoritesAction);
  return change ? { ...state, ...change } : state;
}

const adding = { addFavoriteRequestError: null };

// Without an error a reading tells what became of a change, or a sign-out has let it go.

function changeOf(
  state: FavoritesState,
  action: favorites.FavoritesAction,
): Partial<FavoritesState> | undefined {
  switch (action.type) {
    case favorites.FETCH_FAVORITES_REQUEST:
      return { isFetching: true };
    case favorites.FETCH_FAVORITES_SUCCESS:
      return { ...fetched(action.data?.data), isFetching: false };
    case favorites.FETCH_FAVORITES_FAILURE:
      return { isFetching: false };
    case favorites.ADD_FAVORITE_REQUEST:
      return { ...adding, ...saved(state, action.favorite) };
    case favorites.ADD_PRODUCT_FAVORITE_CACHE:
      return saved(state, action.payload.favorite);
    case favorites.ADD_FAVORITE_FAILURE: {
      if (!action.error) return undefined;
      const asked = action.addFavoriteRequestPayload;
      return { ...refused(action), ...(asked && dropped(state, asked.type, asked.id)) };
    }
    case favorites.CLEAR_ADD_FAVORITE_FAILURE:
      return { addFavoriteRequestError: null };
    case favorites.ADD_FAVORITE_FROM_URL_REQUEST:
      return { ...adding, isFetching: true };
    case favorites.ADD_FAVORITE_FROM_URL_SUCCESS: {
      const reply = action.data?.data;
      const found = isFavoriteReply(reply) && saved(state, productFavoriteFromResponse(reply));
      return { ...found, isFetching: false };
    }
    case favorites.ADD_FAVORITE_FROM_URL_FAILURE:
      return { ...(action.error ? refused(action) : undefined), isFetching: false };
    case favorites.REMOVE_FAVORITE_REQUEST:
    case favorites.REMOVE_FAVORITE_CACHE:
      return dropped(state, action.favorite.type, action.favorite.entity.id);
    case favorites.REMOVE_FAVORITE_FAILURE:
      return action.error && action.favorite ? saved(state, action.favorite) : undefined;
    case favorites.UPDATE_SHOW_FAVORITES_BROWSER_TOOLTIP:
      return { favoritesBrowserTooltipVisible: action.showFavoritesBrowserTooltip };
    case favorites.UPDATE_SHOW_FAVORITES_INTRO_TOOLTIP:
      return { favoritesIntroTooltipVisible: action.showFavoritesIntroTooltip };
    case favorites.UPDATE_SHOW_FAVORITES_BUDGETING_TOOLTIP:
      return { favoritesBudgetingTooltipVisible: action.showFavoritesBudgetingTooltip };
    case favorites.UPDATE_SHOW_FAVORITES_IN_BUDGETING_MODE:
      return { isFavoritesInBudgetingMode: action.showFavoritesInBudgetingMode };
    default:
      return undefined;
  }
}

const fetched = (list: unknown) =>
  Array.isArray(list) && { favorites: fetchFavoritesStateFromResponse(list) };

const refused = ({ error }: { error?: unknown }) => ({
  addFavoriteRequestError: { message: extractAddFavoriteErrorMessage(error) },
});

const saved = (state: FavoritesState, favorite: FavoriteRecord) => ({
  favorites: {
    ...state.favorites,
    [getFavoriteIndexKey(favorite.type, favorite.entity.id)]: favorite,
  },
});

function dropped(state: FavoritesState, type: FavoriteType, id: string) {
  const { [getFavoriteIndexKey(type, id)]: _, ...others } = state.favorites;
  return { favorites: others };
}
