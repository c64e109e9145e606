import { nativeModule } from './nativeModule';

/** Tells the attribution service what a consumer who came by one of our links has done. */
export interface AttributionEvents {
  logEvent(name: string): void;
}

export const attributionEvents = nativeModule<AttributionEvents>('AttributionHelper');
