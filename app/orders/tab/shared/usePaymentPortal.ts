import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getLogHardshipPaymentEvent } from '../../../profile/store/consumerFlagSelectors';
import { getCountryCode } from '../../../profile/store/consumerSelectors';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { openLinkingURL } from '../../../services/links/openLinkingURL';
import { getPortalPage } from './getPortalPage';

/** For the notice to consumers under a payment arrangement: opens the page where they see what they pay and when. */
export function usePaymentPortal(layout: '' | ' - V2') {
  const logsEvents = useSelector(getLogHardshipPaymentEvent);
  const country = useSelector(getCountryCode);

  useEffect(() => {
    if (logsEvents) ProductAnalytics.logEvent(`Viewed - Hardship Payment${layout}`);
  }, [logsEvents, layout]);

  return function openPortal() {
    if (logsEvents) ProductAnalytics.logEvent(`Clicked - Hardship Payment Schedule${layout}`);
    openLinkingURL({ url: getPortalPage(country) });
  };
}
