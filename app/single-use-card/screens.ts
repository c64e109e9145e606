/*
 * Ties the names of the single-use card's screens to the components that draw them, in one plain
 * object that meets the app's `Screens` type. The imports are static, so loading this map loads
 * all nine screen modules with it.
 */
import type { Screens } from '../base/Feature';
import { InAppBrowserBottomSheet } from './browser/InAppBrowserBottomSheet';
import { TLInAppBrowser } from './browser/TLInAppBrowser';
import { GhostCardCancelScreen } from './checkout/GhostCardCancelScreen';
import { GhostCardConfirmCheckoutScreen } from './checkout/GhostCardConfirmCheckoutScreen';
import { GhostCardPurchaseAmountScreen } from './checkout/GhostCardPurchaseAmountScreen';
import { PortalRedirectWebView } from './checkout/PortalRedirectWebView';
import { GhostCardBrowser } from './merchant-browser/GhostCardBrowser';
import { GhostCardHelpScreen } from './merchants/GhostCardHelpScreen';
import { GhostCardMerchantsScreen } from './merchants/GhostCardMerchantsScreen';

/**
 * A key need not match its component's name: `ghostCardConfirmCheckout` stands for
 * `GhostCardConfirmCheckoutScreen`. Renaming a component therefore leaves its key as it is.
 */
export const screens: Screens = {
  inAppBrowser: TLInAppBrowser,
  inAppBrowserBottomSheet: InAppBrowserBottomSheet,
  ghostCardMerchants: GhostCardMerchantsScreen,
  ghostCardHelpScreen: GhostCardHelpScreen,
  ghostCardBrowser: GhostCardBrowser,
  ghostCardPurchaseAmountScreen: GhostCardPurchaseAmountScreen,
  portalRedirectWebView: PortalRedirectWebView,
  ghostCardConfirmCheckout: GhostCardConfirmCheckoutScreen,
  ghostCardCancelScreen: GhostCardCancelScreen,
};
