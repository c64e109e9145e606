import { nativeModule } from './nativeModule';

/** App events of the social network, which shows our advertisements. */
export interface SocialEvents {
  logEvent(name: string): void;
  logPurchase(value: number, currency: string, params: Readonly<Record<string, string>>): void;
}

export const socialEvents = nativeModule<SocialEvents>('SocialEventsHelper');
