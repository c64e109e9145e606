const localStorageKeyFor = (consumerId: string, name: string) => `@Tolvenar:${name}:${consumerId}`;

/** Tag in the phone's keystore: the pair that protects the consumer's card PIN on its way. */
export const keyForMobileKeypair = (consumerId: string) =>
  localStorageKeyFor(consumerId, 'mobileKeypair');

/** In device storage: "true" once the service has the pair's public key. */
export const keyForSyncedMobilePublicKey = (consumerId: string) =>
  localStorageKeyFor(consumerId, 'hasSucceedSyncedMobilePublicKey');
