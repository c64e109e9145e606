import type { Screens } from '../base/Feature';
import { EmailRecoveryPrompt } from './password-reset/EmailRecoveryPrompt';
import { RequestPasswordReset } from './password-reset/RequestPasswordReset';
import { ResetPassword } from './password-reset/ResetPassword';
import { ResetPasswordCheck } from './password-reset/ResetPasswordCheck';
import { ResetPasswordEmailEntry } from './password-reset/ResetPasswordEmailEntry';
import { AuthAndroidTouchID } from './quick/AuthAndroidTouchID';
import { BiometricsRegistrationPrompt } from './quick/BiometricsRegistrationPrompt';
import { PinCodeLogin } from './quick/PinCodeLogin';
import { PinCodePrompt } from './quick/PinCodePrompt';
import { PinCodeRegistration } from './quick/PinCodeRegistration';
import { QuickLoginOptionsPrompt } from './quick/QuickLoginOptionsPrompt';
import { LaunchScreen } from './screens/LaunchScreen';
import { LoginScreen } from './screens/LoginScreen';
import { TwoFactorAuthCheck } from './screens/TwoFactorAuthCheck';
import { TwoFactorAuthPrompt } from './screens/TwoFactorAuthPrompt';

export const screens: Screens = {
  launchRoot: LaunchScreen,
  login: LoginScreen,
  twoFactorAuthCheck: TwoFactorAuthCheck,
  twoFactorAuthPrompt: TwoFactorAuthPrompt,
  emailRecoveryPrompt: EmailRecoveryPrompt,
  requestPasswordReset: RequestPasswordReset,
  resetPassword: ResetPassword,
  resetPasswordCheck: ResetPasswordCheck,
  resetPasswordEmailEntry: ResetPasswordEmailEntry,
  authAndroidTouchID: AuthAndroidTouchID,
  biometricsRegistrationPrompt: BiometricsRegistrationPrompt,
  pinCodeLogin: PinCodeLogin,
  pinCodePrompt: PinCodePrompt,
  pinCodeRegistration: PinCodeRegistration,
  quickLoginOptionsPrompt: QuickLoginOptionsPrompt,
};
