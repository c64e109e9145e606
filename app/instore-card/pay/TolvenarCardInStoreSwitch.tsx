/*
 * Picks the in-store screen by a feature flag: the panel that leads to a separate checkout, or the
 * main screen that pays directly.
 */
import { useSelector } from 'react-redux';
import { getIsInStoreShopDiscoveryStage1Enabled } from '../../services/flags/store/selectors';
import { InStoreMainScreen } from './InStoreMainScreen';
import { InStoreReadyToPayPanel } from './InStoreReadyToPayPanel';

export const TolvenarCardInStoreSwitch = () =>
  useSelector(getIsInStoreShopDiscoveryStage1Enabled) ? (
    <InStoreReadyToPayPanel />
  ) : (
    <InStoreMainScreen />
  );
