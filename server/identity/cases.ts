/** Where an account's identity check can be put, each with the words of its button in the panel. */
export const identityCases = {
  agrees: 'Details agree',
  typo: 'Typing error',
  unlisted: 'Profile refused',
  creditPasses: 'Credit check passes',
  creditRefuses: 'Credit check refuses',
  unknownAddress: 'Unknown address',
  noAttempts: 'No attempts left',
  noCapture: 'No capture',
  failed: 'Failed',
  verified: 'Verified',
} as const;

export type IdentityCase = keyof typeof identityCases;
