import { nativeModule } from './nativeModule';

/** What the help desk knows of somebody who isn't signed in there. */
export interface AnonymousIdentity {
  customerEmail?: string | null;
  customerName?: string;
}
type Settings = Readonly<Record<string, string>>;

/** The help desk's own screens. Nothing is answered. */
export interface HelpDesk {
  initialize(settings: Settings): void;
  setupAnonymousIdentity(identity: AnonymousIdentity): void;
  /** Before `setupIdentity`. */
  initializeJWT(settings: Settings): void;
  setupIdentity(token: string): void;
  showHelpCenter(
    countryCode: string,
    locale: string,
    version: string,
    isSignedIn: boolean,
    /** The articles to show; none stands for all. */
    groupIds: readonly string[],
  ): void;
}

export const helpDesk = nativeModule<HelpDesk>('ZendeskNative');
