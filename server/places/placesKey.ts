/** Made up: it opens the local place search and nothing else. */
export const LOCAL_PLACES_KEY = 'local-places-key_0000000000000000000000';
