import { promptRoutes } from '../../base/navigation/promptRoutes';
import type { RouteName } from '../../base/navigation/routes';
import { getState } from '../../base/workflows/dispatch';
import { getIsDebugMenuEnabled } from '../flags/store/selectors';

const developerRoutes = ['codepush', 'secretMenu', 'debugFeatureFlags'];
/** They load the page that their parameters name. */
const pageRoutes: RouteName[] = [
  'inAppBrowser',
  'ghostCardBrowser',
  'ghostCardHelpScreen',
  'portalRedirectWebView',
  'addCard3DSWebView',
  'tolvenarCardPPAContainer',
];
/** Whoever gets there by a link finds no way on and none back. */
const deadEnds = [
  'appLoad',
  'splashScreen',
  'onboarding',
  'authAndroidTouchID',
  'registerAddCard',
  'registerAddCardV2',
  ...promptRoutes,
];

/** Links act only when somebody is signed in: these would let a stranger's link ask for a secret, or change who it is. */
const signInRoutes: RouteName[] = [
  'launch',
  'launchRoot',
  'login',
  'twoFactorAuthPrompt',
  'twoFactorAuthCheck',
  'pinCodeLogin',
  'pinCodeRegistration',
  'pinCodeEnable',
  'emailRecoveryPrompt',
  'requestPasswordReset',
  'resetPasswordEmailEntry',
  'resetPasswordCheck',
  'resetPassword',
  'register',
  'registerName',
  'registrationContainer',
  'registerAddressSearch',
  'registerAddressManual',
  'registerAddressBottomSheet',
  'registerSkipBottomSheet',
  'verify',
  'termsModal',
];
const closedRoutes = new Set<string>([...pageRoutes, ...deadEnds, ...signInRoutes]);

/** Whether a link may open the route by its name. Anybody can write a link. */
export const isOpenToLinks = (routeName: string) =>
  !closedRoutes.has(routeName) &&
  (!developerRoutes.includes(routeName) || getIsDebugMenuEnabled(getState()));
