import { nativeModule } from './nativeModule';

/** Whom the flags are for. The service's rules look at each attribute. */
export interface FlagContext {
  key: string;
  anonymous: boolean;
  country: string;
  email?: string | null;
  custom: Readonly<Record<string, string | number | boolean | null | undefined>>;
}

interface FlagServiceConfiguration {
  mobileKey: string;
  /** Whether values that change at the service come at once. */
  stream: boolean;
  offline: boolean;
}

/** The flag service's client. It answers asynchronously, and each step may fail. */
export interface FlagClient {
  configure(configuration: FlagServiceConfiguration, context: FlagContext): Promise<void>;
  identify(context: FlagContext): Promise<void>;
  allFlags(): Promise<Record<string, unknown>>;
}

export const createFlagClient = (): FlagClient => nativeModule<FlagClient>('FlagService');
