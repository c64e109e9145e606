/*
 * Ties the route names of the favourites to the components that draw them. Pages and sheets stand
 * side by side in one table. The keys are the names that `navigate` is called with, such as
 * `createWishlistBottomSheet`, so a key can't be renamed without changing those calls and the
 * route's declared parameters.
 */
import type { Screens } from '../base/Feature';
import { FavoritesScreen } from './favourites-screen/FavoritesScreen';
import { AddFavoriteToWishlistBottomSheet } from './sheets/AddFavoriteToWishlistBottomSheet';
import { CreateWishlistBottomSheet } from './sheets/CreateWishlistBottomSheet';
import { DeleteWishlistBottomSheet } from './sheets/DeleteWishlistBottomSheet';
import { ManageWishlistBottomSheet } from './sheets/ManageWishlistBottomSheet';
import { FavoriteProductWishlistDetail } from './wishlist/FavoriteProductWishlistDetail';
import { FavouritesPlanBudgetBottomSheet } from './wishlist/FavouritesPlanBudgetBottomSheet';

export const screens: Screens = {
  favorites: FavoritesScreen,
  favoriteProductWishlistDetail: FavoriteProductWishlistDetail,
  createWishlistBottomSheet: CreateWishlistBottomSheet,
  manageWishlistBottomSheet: ManageWishlistBottomSheet,
  deleteWishlistBottomSheet: DeleteWishlistBottomSheet,
  addFavoriteToWishlistBottomSheet: AddFavoriteToWishlistBottomSheet,
  favouritesPlanBudgetBottomSheet: FavouritesPlanBudgetBottomSheet,
};
