/*
 * Sends social events to an event channel; in a purchase, params of the same name override value
 * and currency.
 */
import { eventChannel } from './eventChannel';
import type { SocialEvents } from './socialEvents';

const tell = eventChannel('social events');

export const socialEvents: SocialEvents = {
  logEvent: tell,
  logPurchase: (value, currency, params) => tell('purchase', { value, currency, ...params }),
};
