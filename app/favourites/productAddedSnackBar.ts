/*
 * Builds the action that queues the message, without dispatching it. The product travels along as
 * the parameters of the sheet that the button opens.
 */
import { t } from '../i18n/translator';
import { ProductAnalytics } from '../services/analytics/ProductAnalytics';
import { queueSnackBar } from '../ui/snackBar/store/actions';
import type { WishedProduct } from './sheets/moveToWishlist';

/** Says that the product is saved, and leads to the wishlists. */
export const productAddedSnackBar = (product: WishedProduct) =>
  queueSnackBar({
    message: t('favorites.wishlists.favoriteProductAdded'),
    displayType: 'SUCCESS',
    channel: 'favorites',
    ctaText: t('favorites.wishlists.addToList'),
    // Just logs the press, since `navigationAction` says where it leads.
    ctaAction: () => ProductAnalytics.logEvent('Favorite - Add to list - Click'),
    navigationAction: { routeName: 'addFavoriteToWishlistBottomSheet', params: product },
  });
