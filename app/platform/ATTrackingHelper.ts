import { nativeModule } from './nativeModule';
import { phoneWillAsk } from './ownQuestion';

/** iPhones only. */
export interface TrackingPermission {
  /** The system asks, once for each installation, whether the app may track its owner. */
  requestAtTracking(): void;
}

const host = nativeModule<TrackingPermission>('ATTrackingHelper');

export const ATTrackingHelper: TrackingPermission = {
  requestAtTracking() {
    phoneWillAsk();
    host.requestAtTracking();
  },
};
