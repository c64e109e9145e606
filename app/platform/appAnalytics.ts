import { nativeModule } from './nativeModule';

/** The app store's analytics service. Nothing waits for it. */
export interface AppAnalytics {
  setCollectionEnabled(enabled: boolean): void;
  logEvent(name: string, properties: object): void;
  setCurrentScreen(name: string, screenClass: string): void;
  /** Null: nobody. */
  setUserId(id: string | null): void;
  setUserProperty(name: string, value: string): void;
}

export const appAnalytics = nativeModule<AppAnalytics>('AppAnalyticsHelper');
