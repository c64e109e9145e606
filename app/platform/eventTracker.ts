import { nativeModule } from './nativeModule';

/** The host's own event tracker. Nothing waits for it. */
export interface NativeAnalyticsHelper {
  trackEvent(name: string, properties: object): void;
  setUserAttributes(attributes: object): void;
  /** Null: nobody. */
  setUserId(id: string | null): void;
  setDeviceId(id: string): void;
  /** The consumer came to another screen. */
  advanceTo(screen: string, properties: object): void;
}

export const nativeAnalyticsHelper = nativeModule<NativeAnalyticsHelper>('NativeAnalyticsHelper');
