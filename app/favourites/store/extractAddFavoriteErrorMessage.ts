import { t } from '../../i18n/translator';
import { NobodyKnowsYet } from './NobodyKnowsYet';

export const ERROR_MAX_FAVORITES_REACHED = 'MAX_NUM_FAVORITES';

type Body = { id?: unknown } | null;

/** A refused request has the reply's body in `json`, a refused typed call in `data`. */
export function extractAddFavoriteErrorMessage(error: unknown) {
  if (error instanceof NobodyKnowsYet) return t('errors.nobodyKnowsYet');
  const { json, data } = (error ?? {}) as { json?: Body; data?: Body };
  return (json ?? data)?.id === ERROR_MAX_FAVORITES_REACHED
    ? t('favorites.wishlists.errors.maxFavoritesReached')
    : t('favorites.wishlists.errors.generic');
}
