import type { AnonymousIdentity } from '../../app/platform/helpDesk';
import { cell } from '../cell';
import { ended } from './appState';

export interface HelpCentre {
  countryCode: string;
  locale: string;
  version: string;
  isSignedIn: boolean;
  groupIds: readonly string[];
}

/** The help centre that lies over the app. */
export const shown = cell<HelpCentre | null>(null);
/** Whom the help desk takes the consumer for; with a token it is sure. */
export const identity = cell<AnonymousIdentity & { token?: string }>({});

ended.listen(() => shown.set(null));
