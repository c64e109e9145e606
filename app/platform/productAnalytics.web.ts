/*
 * Sends analytics calls to an event channel in place of a native module; user changes become
 * events named after their method.
 */
import { eventChannel } from './eventChannel';
import type { AmplitudeHelper } from './productAnalytics';

const tell = eventChannel('product analytics');

export const amplitudeHelper: AmplitudeHelper = {
  init() {},
  logEvent: (name) => tell(name),
  logEventWithProps: tell,
  setUserId: (id) => tell('setUserId', id),
  setUserProperties: (properties) => tell('setUserProperties', properties),
};
