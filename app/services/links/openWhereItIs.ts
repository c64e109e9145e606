import { BottomNavTabNames } from '../../base/navigation/BottomNavTabNames';
import { getTabsToDisplay } from '../../base/navigation/getTabsToDisplay';
import { NavigationService } from '../../base/navigation/NavigationService';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import type { RouteParams } from '../../base/navigation/records';
import { getState } from '../../base/workflows/dispatch';
import { getIsLoyaltyEnabled } from '../../rewards/store/selectors';

/** Tabs that this consumer's design or country lacks. */
export function missingTabs(): string[] {
  const tabs = getTabsToDisplay(getState());
  return BottomNavTabNames.filter((tab) => !tabs.includes(tab));
}

/** Opens a route where the consumer has it. What has no place in their app leads to the shop. */
export function openWhereItIs(routeName: string, params: RouteParams = {}) {
  const avoids = missingTabs();
  // The profile's own design has no tab, and the card's pages over the tabs belong to its tab.
  const name = routeName === 'profileTab' && avoids.includes(routeName) ? 'profile' : routeName;
  const hasNoPlace =
    (name.startsWith('tolvenarCard') && avoids.includes('walletTab')) ||
    (name.startsWith('loyalty') && !getIsLoyaltyEnabled(getState()));
  if (hasNoPlace || !NavigationService.dispatch({ ...toRouteNamed(name, params), avoids })) {
    NavigationService.dispatch(toRouteNamed('storeDirectory'));
  }
}
