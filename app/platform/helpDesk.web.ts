/*
 * Keeps the identity and the help center last asked for in the simulated phone. Both kinds of
 * identity share one place, so the later call counts.
 */
import type { HelpDesk } from './helpDesk';
import { phonePart } from './phonePart';

const { identity, shown } = phonePart('helpDesk');

export const helpDesk: HelpDesk = {
  initialize() {},
  setupAnonymousIdentity: (next) => identity.set(next),
  initializeJWT() {},
  setupIdentity: (token) => identity.set({ token }),
  showHelpCenter: (countryCode, locale, version, isSignedIn, groupIds) =>
    shown.set({ countryCode, locale, version, isSignedIn, groupIds }),
};
