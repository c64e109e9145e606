import { nativeModule } from './nativeModule';

/** A service that follows where a consumer shops. */
export interface LocationService {
  /** Null: nobody. */
  setUserId(id: string | null): void;
}

export const locationService = nativeModule<LocationService>('LocationServiceHelper');
