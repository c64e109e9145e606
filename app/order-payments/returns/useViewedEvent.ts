import { useEffect } from 'react';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';

/** Only the redesign tells that a screen was shown. */
export function useViewedEvent(screenName: string, isRedesign: boolean) {
  useEffect(() => {
    if (isRedesign) ProductAnalytics.logEvent(`Viewed ${screenName} - V2`);
  }, [screenName, isRedesign]);
}
