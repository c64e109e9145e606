import { getRoute } from '../base/navigation/activeRoute';
import { getOpenRoute } from '../base/navigation/getOpenRoute';

/** Within the tabs: sheets above them don't count. */
export function isWishlistInFront() {
  const tabs = getOpenRoute('tabRoot');
  return tabs !== undefined && getRoute(tabs).routeName === 'favoriteProductWishlistDetail';
}
