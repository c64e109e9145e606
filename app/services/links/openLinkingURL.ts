import { leave } from '../../base/navigation/leave';
import { NavigationService } from '../../base/navigation/NavigationService';
import { isAndroid } from '../../base/platformHelpers';
import { getState } from '../../base/workflows/dispatch';
import { canOpenUrl, openUrl } from '../../platform/links';
import {
  getInAppBrowserEnabled,
  getIsADeniedMerchantOnInAppBrowser,
  getLogInAppBrowserEvents,
} from '../flags/store/selectors';
import { recordError } from '../reporting/errors';
import { isDeepLink, openDeepLink } from './deepLinks';
import { isClaimed } from './serviceSites';

export interface LinkToOpen {
  url: string | null | undefined;
  /** Some merchants' pages don't work in the in-app browser. */
  merchantId?: string | number | null;
  forceExternalBrowser?: boolean;

  // For the in-app browser.
  storeId?: string | number | null;
  isFavorited?: boolean;
  isProduct?: boolean;
  hideBrowserMenuAndControls?: boolean;
  onBrowserClose?: () => void;
  amplitudeEventTag?: string;
  amplitudeProperties?: Record<string, unknown>;
}

interface BrowserFlags {
  isInAppBrowserEnabled: boolean;
  logAmplitudeEvents: boolean;
  isDenyList: boolean;
}

/** Opens any address where it belongs: on a screen of the app, in the in-app browser, or outside. */
export function openLinkingURL(link: LinkToOpen) {
  const state = getState();
  const { merchantId } = link;
  return openLinkingURLWithFlags({
    ...link,
    isInAppBrowserEnabled: getInAppBrowserEnabled(state),
    logAmplitudeEvents: getLogInAppBrowserEvents(state),
    isDenyList: Boolean(merchantId && getIsADeniedMerchantOnInAppBrowser(state)(merchantId)),
  });
}

/** False for what is no web address. */
export function openLinkingURLWithFlags(link: LinkToOpen & BrowserFlags): false | undefined {
  const { url } = link;
  if (!isValidURL(url)) {
    recordError(new Error(`OpenLinkingURL error - Malformation URL ${url}`));
    return false;
  }
  open(url, link).catch(recordError);
  return undefined;
}

async function open(
  url: string,
  {
    forceExternalBrowser,
    isInAppBrowserEnabled,
    isDenyList,
    ...browserParams
  }: LinkToOpen & BrowserFlags,
) {
  if (!(await canOpenUrl(url))) return;
  const comesBack = isAndroid && isClaimed(url);
  if (isDeepLink(url)) {
    openDeepLink(url);
  } else if (!forceExternalBrowser && (comesBack || (isInAppBrowserEnabled && !isDenyList))) {
    // An open browser would keep the shop of its page, whose heart then saves that one.
    leave('inAppBrowser');
    // The menu would offer the phone's browser.
    const isOnlyPage = comesBack && !browserParams.storeId;
    const controls = isOnlyPage ? { hideBrowserMenuAndControls: true } : {};
    NavigationService.navigate('inAppBrowser', { ...browserParams, ...controls, url });
  } else {
    await openUrl(url);
  }
}

const webAddress =
  /^https?:\/\/(?:(?:[a-z\d]+(?:-+[a-z\d]+)*\.)+[a-z]{2,}|(?:\d{1,3}\.){3}\d{1,3})/i;

/** Only the beginning counts, up to the host. */
export const isValidURL = (value: unknown): value is string =>
  typeof value === 'string' && webAddress.test(value);
