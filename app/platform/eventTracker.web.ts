/*
 * Lists what the tracker is told in one channel: tracked events under their own names, the other
 * calls under the method's name.
 */
import { eventChannel } from './eventChannel';
import type { NativeAnalyticsHelper } from './eventTracker';

const tell = eventChannel('event tracker');

export const nativeAnalyticsHelper: NativeAnalyticsHelper = {
  trackEvent: tell,
  setUserAttributes: (attributes) => tell('setUserAttributes', attributes),
  setUserId: (id) => tell('setUserId', id),
  setDeviceId: (id) => tell('setDeviceId', id),
  advanceTo: (screen) => tell('advanceTo', screen),
};
