/*
 * Opens the share sheet with the app's link and reports the outcome to analytics.
 */
import { t } from '../../i18n/translator';
import { share } from '../../platform/share';
import { EventTracker } from '../../services/analytics/EventTracker';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { handleSharedLink } from '../../services/links/handleSharedLink';
import { getLogAmpEventSocialShareUrl, getSocialShareUrl } from '../store/consumerFlagSelectors';
import { getConsumerId } from '../store/consumerSelectors';

/** Offers the app's link of the consumer's country. Only the reports learn how it ended. */
export async function shareApp(title: string, state: StoreState) {
  const id = getConsumerId(state) ?? '';
  // Read once, so the report before sharing and the one after it follow the same setting.
  const isLogged = getLogAmpEventSocialShareUrl(state);
  if (isLogged) handleSharedLink(id);

  const message = t('profile.socialShareLinkMessage');
  const outcome = await share({ title, message, url: getSocialShareUrl(state) });

  // Whatever isn't completed counts as a cancel here, real errors included; the metric below
  // carries the error itself.
  const end = outcome.status === 'completed' ? 'Success' : 'Cancel';
  if (isLogged) ProductAnalytics.logEventWithProps(`Consumer - Social Share - ${end}`, { id });
  // Doesn't depend on `isLogged`, so failures are counted even when the other reports are off.
  if (outcome.status !== 'completed') {
    EventTracker.trackEvent('metric_social_share', { metric: `failure_${outcome.error}` });
  }
}
