import { isFeatureFlagEnabled } from '../../services/flags/store/selectors';

/** Which of two services processes Apple Pay payments. */
export const isWorldPayFeatureEnabled = (state: StoreState) =>
  isFeatureFlagEnabled(state, 'apple-pay-world-pay');
