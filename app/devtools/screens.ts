import type { Screens } from '../base/Feature';
import { FeatureFlagDebugScreen } from './flag-overrides/FeatureFlagDebugScreen';
import { SecretMenuScreen } from './menu/SecretMenuScreen';
import { CodepushScreen } from './update-picker/CodepushScreen';

export const screens: Screens = {
  secretMenu: SecretMenuScreen,
  debugFeatureFlags: FeatureFlagDebugScreen,
  codepush: CodepushScreen,
};
