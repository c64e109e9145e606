import { getState } from '../base/workflows/dispatch';
import { getFavorites } from './store/selectors';

/** The fields of a list's answer, and the favourites as they are when it comes: hearts may be pressed meanwhile. */
export const withFavorites = (fields?: object) => ({
  ...fields,
  get favorites() {
    return getFavorites(getState());
  },
});
