import type { RouteName } from '../base/navigation/routes';
import { screenInFront } from '../base/navigation/screenInFront';

const steps: (RouteName | undefined)[] = [
  'login',
  'twoFactorAuthPrompt',
  'twoFactorAuthCheck',
  'resetPasswordEmailEntry',
  'requestPasswordReset',
  'resetPasswordCheck',
  'emailRecoveryPrompt',
  'resetPassword',
];

/** A late answer leads on from any of these. Whoever has left them all is left alone. */
export const isLoggingIn = () => steps.includes(screenInFront());
