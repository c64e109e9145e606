import { nativeModule } from './nativeModule';

/** The service behind product analytics. Nothing waits for it. */
export interface AmplitudeHelper {
  init(key: string): void;
  logEvent(name: string): void;
  logEventWithProps(name: string, properties: object): void;
  /** Null: nobody. */
  setUserId(id: string | null): void;
  setUserProperties(properties: object): void;
}

export const amplitudeHelper = nativeModule<AmplitudeHelper>('AmplitudeHelper');
