import { createSelector } from 'reselect';
import { getIsLoyaltyEnabled } from '../../rewards/store/selectors';
import {
  getAppIAV2Enabled,
  getIsInStoreEnabled,
  getTolvenarCardAuEnabled,
  getTolvenarCardEnabled,
} from '../../services/flags/store/selectors';
import { BottomNavTabNames, type TabName } from './BottomNavTabNames';

/** The tabs this consumer has, in the order of the bar. */
export const getTabsToDisplay = createSelector(
  getIsInStoreEnabled,
  getTolvenarCardAuEnabled,
  getTolvenarCardEnabled,
  getAppIAV2Enabled,
  getIsLoyaltyEnabled,
  (isInStoreEnabled, isAuCardEnabled, isCardEnabled, isAppIAV2Enabled, isLoyaltyEnabled) => {
    const isHidden: Partial<Record<TabName, boolean>> = {
      // Where the card works in shops it takes the barcode's place.
      preApprovals: !isInStoreEnabled || isAuCardEnabled,
      walletTab: !isCardEnabled,
      profileTab: isAppIAV2Enabled,
      loyalty: !isAppIAV2Enabled || !isLoyaltyEnabled,
    };
    return BottomNavTabNames.filter((name) => !isHidden[name]);
  },
);
