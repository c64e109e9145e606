import { countries } from '../countries';
import type { Family } from '../Family';
import { signedIn } from '../signedIn';

/** Everybody known has proved who they are, where a country asks for it. */
export const identity: Family = (routes) => {
  routes.get('/v1/consumers/identities', (c) => {
    const isAsked = countries[signedIn(c).countryCode].region !== 'NORTH_AMERICA';
    return c.json({
      identityCheckStatus: isAsked ? 'VERIFIED' : 'NOT_REQUIRED',
      identityDocuments: isAsked ? [{ type: 'PROFILE', status: 'VERIFIED' }] : [],
      biometricCheckProgress: 'NOT_STARTED',
      biometricCheckEnabled: false,
      creditHeaderCheckEnabled: false,
    });
  });
};
