import { call, put } from 'typed-redux-saga';
import { EventTracker } from '../EventTracker';
import { logCardAmplitudeEvent } from '../events';
import { ProductAnalytics } from '../ProductAnalytics';

type Properties = Readonly<Record<string, unknown>>;

/** To product analytics while the flags of the in-store card ask for it. `productEvent` goes there always. */
export const cardEvent = (name: string, properties?: Properties) =>
  put(logCardAmplitudeEvent(name, { category: 'Instore', ...properties }));

export const productEvent = (name: string, properties?: Properties) =>
  call(ProductAnalytics.logEventWithProps, name, properties);

export const trackerEvent = (name: string, properties?: Properties) =>
  call(EventTracker.trackEvent, name, properties);

export const metricEvent = (name: `metric_${string}`, metric: string) =>
  trackerEvent(name, { metric });

/** How the thing ended that an action type tells of. */
export const outcomeOf = (type: string) => (type.includes('SUCCESS') ? 'Success' : 'Failure');
