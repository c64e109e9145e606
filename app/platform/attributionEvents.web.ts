/*
 * Sends attribution events into the `attribution` event channel, without a native module.
 */
import type { AttributionEvents } from './attributionEvents';
import { eventChannel } from './eventChannel';

export const attributionEvents: AttributionEvents = { logEvent: eventChannel('attribution') };
