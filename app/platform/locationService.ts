import { nativeModule } from './nativeModule';

/** A service that follows where a consumer shops. */
export interface LocationService {
  setUserId(id: string): void;
}

export const locationService = nativeModule<LocationService>('LocationServiceHelper');
