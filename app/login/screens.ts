import type { Screens } from '../shell/registry/Feature';
import { LaunchScreen } from './screens/LaunchScreen';
import { LoginScreen } from './screens/LoginScreen';
import { TwoFactorAuthCheck } from './screens/TwoFactorAuthCheck';
import { TwoFactorAuthPrompt } from './screens/TwoFactorAuthPrompt';

export const screens: Screens = {
  launchRoot: LaunchScreen,
  login: LoginScreen,
  twoFactorAuthCheck: TwoFactorAuthCheck,
  twoFactorAuthPrompt: TwoFactorAuthPrompt,
};
