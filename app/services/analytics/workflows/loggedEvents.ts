/*
 * Forwards events that arrive as store actions to product analytics. Those of POST_ANALYTICS_EVENT
 * go through unconditionally, while card events, which cardEvent puts into the store, are dropped
 * when the card's flag selector says no.
 */
import { shouldLogAmplitudeEventsForTolvenarCard } from '../../../instore-card/store/selectors';
import * as events from '../events';
import { productEvent } from './funnelEvents';
import { observe } from './observe';

export const watchPostAnalyticsEvent = observe(
  events.POST_ANALYTICS_EVENT,
  ({ eventName, eventProperties }: ReturnType<typeof events.postAnalyticsEvent>) => [
    productEvent(eventName, eventProperties),
  ],
);

export const watchLogTolvenarCardEvent = observe(
  events.LOG_TOLVENAR_CARD_EVENT,
  ({ eventName, properties }: ReturnType<typeof events.logCardAmplitudeEvent>, state) =>
    shouldLogAmplitudeEventsForTolvenarCard(state) ? [productEvent(eventName, properties)] : [],
);
