import type * as navigation from '../../app/base/navigation/NavigationService';
import type * as workflows from '../../app/base/workflows/dispatch';
import type * as table from '../../app/shell/navigation/routes/rootStack';
import { everyRoute } from './everyRoute';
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

/** Opens every route of the table as the app does, and waits until its screen is drawn. */
export async function drawEveryRoute(app: App, begin: (route: string) => void) {
  const routes = everyRoute({
    ...app.moduleWith<typeof navigation>('NavigationService'),
    ...app.moduleWith<typeof table>('rootStack'),
    ...app.moduleWith<typeof workflows>('dispatch', 'getState'),
  });
  for (const { name, path, open, close } of routes) {
    begin(path);
    open();
    await app.screen.draws(path, wordless[name]);
    close();
  }
  return routes.length;
}
