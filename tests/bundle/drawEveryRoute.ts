import type * as navigation from '../../app/base/navigation/NavigationService';
import { BACK, NAVIGATE, type NavigateRecord } from '../../app/base/navigation/records';
import type { NavigatorTable } from '../../app/base/navigation/table';
import type * as workflows from '../../app/base/workflows/dispatch';
import type * as table from '../../app/shell/navigation/routes/rootStack';
import { repliesBefore } from './repliesBefore';
import { routeParameters } from './routeParameters';
import type { App } from './startApp';

/** Those that show a picture or a page alone, by the native component that draws it. */
const wordless: Partial<Record<string, string>> = {
  addCard3DSWebView: 'WebView',
  appLoad: 'Svg',
  idCheckVerifyAccountWebView: 'WebView',
  inAppBrowser: 'WebView',
  licenceHelpModal: 'SVGText',
  medicareHelpModal: 'SVGText',
  optOutWebView: 'WebView',
  portalRedirectWebView: 'WebView',
  purchaseDeclineWebView: 'WebView',
  splashScreen: 'Svg',
  storeLocationsModal: 'Map',
  tolvenarCardLoading: 'Svg',
};

/** One confirms a checkout as soon as it opens, one shows an offer to members: the consumer has neither. */
const unopened = ['ghostCardConfirmCheckout', 'loyaltyOfferBottomSheet'];

/** Sheets that show what can be done with the order beneath them. */
const overOrder = ['orderOptionsBottomSheet', 'orderOptionsBottomSheetNew'];

/** The names that lead to each screen, from the root down. */
const waysIn = ({ routes }: NavigatorTable): string[][] =>
  routes.flatMap(({ name, navigator }) =>
    navigator ? waysIn(navigator).map((way) => [name, ...way]) : [[name]],
  );

/** Opens every route of the table as the app does, and waits until its screen is drawn. */
export async function drawEveryRoute(app: App, begin: (route: string) => void) {
  const { NavigationService } = app.moduleWith<typeof navigation>('NavigationService');
  const { rootStack } = app.moduleWith<typeof table>('rootStack');
  const { dispatch, getState } = app.moduleWith<typeof workflows>('dispatch', 'getState');
  const parameters: Partial<Record<string, object>> = routeParameters(getState());

  const recordTo = ([routeName = '', ...rest]: string[]): NavigateRecord => ({
    type: NAVIGATE,
    routeName,
    params: rest.length ? undefined : parameters[routeName],
    action: rest.length ? recordTo(rest) : undefined,
  });
  const ways = waysIn(rootStack).filter((way) => !unopened.includes(way.at(-1) ?? ''));
  for (const way of ways) {
    const route = way.at(-1) ?? '';
    const path = way.join('/');
    begin(path);
    const reply = repliesBefore[route];
    if (reply) dispatch(reply);
    if (overOrder.includes(route)) NavigationService.dispatch(recordTo(['orderMain']));
    // The tab in front is asked first, and the profile has a page of the same name.
    if (path === 'tabRoot/loyalty') NavigationService.navigate('stores');
    NavigationService.dispatch(recordTo(way));
    await app.screen.draws(path, wordless[route]);
    NavigationService.dispatch({ type: BACK, key: route });
  }
  return ways.length;
}
