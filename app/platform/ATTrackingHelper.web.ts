/*
 * Asks the person nothing: in the browser a request for tracking only sends 'requested' over an
 * event channel.
 */
import type { TrackingPermission } from './ATTrackingHelper';
import { eventChannel } from './eventChannel';

const tell = eventChannel('tracking permission');

export const ATTrackingHelper: TrackingPermission = {
  requestAtTracking: () => tell('requested'),
};
