/*
 * Builds the browser's menu: load again, open in the phone's browser, share. The rows are plain
 * data with handlers that run later, and `logsEvents` decides whether opening outside and a
 * completed share are logged as product analytics.
 */
import type { RefObject } from 'react';
import { getState } from '../../base/workflows/dispatch';
import { errorText } from '../../platform/errorText';
import type { WebViewHandle } from '../../platform/WebView';
import { getConsumerId } from '../../profile/store/consumerSelectors';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import type { MenuAction } from './InAppBrowserBottomSheet';
import { menuText, refreshAction, shareAction } from './menuActions';

/** `url` is the one that the browser was opened with, wherever the consumer is by now. */
export const inAppBrowserMenu = (
  view: RefObject<WebViewHandle | null>,
  url: string,
  logsEvents: boolean,
): MenuAction[] => [
  refreshAction(view),
  {
    actionLabel: menuText('openInBrowser'),
    actionHandler() {
      if (logsEvents) {
        const event = 'ShopDirectory - Store - Click - Opened External Browser';
        ProductAnalytics.logEventWithProps(event, { url });
      }
      // Without `forceExternalBrowser` the link could open in the in-app browser again.
      openLinkingURL({ url, forceExternalBrowser: true });
    },
  },
  shareAction(url, (outcome) => {
    // A share that didn't complete is tracked whatever `logsEvents` says; an error text of
    // `denied` gives `failure_denied`.
    if (outcome.status !== 'completed') {
      const metric = `failure_${errorText(outcome.error)}`;
      EventTracker.trackEvent('metric_store_share', { metric });
    } else if (logsEvents) {
      // Read when the share is done, not when the menu is built.
      const id = getConsumerId(getState());
      ProductAnalytics.logEventWithProps('Consumer - Store Share - Click', { id });
    }
  }),
];
