import type { Send } from '../controlClient';

/** What a consumer has saved, by names. */
export interface SavedFavourites {
  stores: string[];
  /** Product ids by list; the default list is called "default". */
  lists: Record<string, string[]>;
}

export const favouritesControl = (send: Send) => ({
  favourites: (email: string) =>
    send<SavedFavourites>(`favourites?email=${encodeURIComponent(email)}`),
  /** Reached now, for everybody; or else at 200. */
  setFavouritesLimit: (isReached: boolean) => send('favourites/limit', { isReached }),
  /** The id of an offer of the country's stores. */
  someOffer: (country: string) => send<string>(`favourites/offer?country=${country}`),
});
