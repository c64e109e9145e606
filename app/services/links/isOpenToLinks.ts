import { promptRoutes } from '../../base/navigation/promptRoutes';
import { getState } from '../../base/workflows/dispatch';
import { getIsDebugMenuEnabled } from '../flags/store/selectors';

const developerRoutes = ['codepush', 'secretMenu', 'debugFeatureFlags'];
/** They load the page that their parameters name. */
const pageRoutes = [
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

/** Whether a link may open the route by its name. Anybody can write a link. */
export const isOpenToLinks = (routeName: string) =>
  !pageRoutes.includes(routeName) &&
  !deadEnds.includes(routeName) &&
  (!developerRoutes.includes(routeName) || getIsDebugMenuEnabled(getState()));
