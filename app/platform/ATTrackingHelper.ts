import { nativeModule } from './nativeModule';

/** iPhones only. */
export interface TrackingPermission {
  /** The system asks, once for each installation, whether the app may track its owner. */
  requestAtTracking(): void;
}

export const ATTrackingHelper = nativeModule<TrackingPermission>('ATTrackingHelper');
