import { ProductAnalytics } from '../analytics/ProductAnalytics';

/** A link that another consumer has shared was pressed. Reports count both events. */
export function handleSharedLink(id: string | number) {
  ProductAnalytics.logEventWithProps('Consumer - Social Share - Click', { id });
  ProductAnalytics.logEventWithProps('Consumer - Social Share - Tap', { id });
}
