import { getRoute } from '../base/navigation/activeRoute';
import { NavigationService } from '../base/navigation/NavigationService';

/** Within the tabs: sheets above them don't count. */
export function isWishlistInFront() {
  const tabs = NavigationService.state().routes.find(({ routeName }) => routeName === 'tabRoot');
  return tabs !== undefined && getRoute(tabs).routeName === 'favoriteProductWishlistDetail';
}
