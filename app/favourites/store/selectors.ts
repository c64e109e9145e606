import {
  getFavoritesInAppBrowserEnabled,
  getIsADeniedMerchantOnFavoritesInAppBrowser,
} from '../../services/flags/store/selectors';

export const getIsFetching = ({ favorites }: StoreState) => favorites.isFetching;
export const getFavorites = ({ favorites }: StoreState) => favorites.favorites;
export const getAddFavoriteError = ({ favorites }: StoreState) => favorites.addFavoriteRequestError;

export const getShowFavoriteIntroTooltip = ({ favorites }: StoreState) =>
  favorites.favoritesIntroTooltipVisible;
export const getShowFavoritesBrowserTooltip = (state: StoreState) =>
  state.favorites.favoritesBrowserTooltipVisible && getFavoritesInAppBrowserEnabled(state);
export const getShowFavoritesBudgetingTooltip = ({ favorites }: StoreState) =>
  favorites.favoritesBudgetingTooltipVisible;
export const getIsFavoritesInBudgetingMode = ({ favorites }: StoreState) =>
  favorites.isFavoritesInBudgetingMode;

export const getShowFavoritesInAppBrowser = (merchantId: string | number) => (state: StoreState) =>
  getFavoritesInAppBrowserEnabled(state) &&
  !getIsADeniedMerchantOnFavoritesInAppBrowser(state)(merchantId);
