import { put, select, takeEvery } from 'typed-redux-saga';
import { isNavigation } from '../../base/navigation/records';
import { guarded } from '../../base/workflows/guarded';
import { isWishlistInFront } from '../isWishlistInFront';
import { updateShowFavoritesInBudgetingMode } from '../store/actions';
import { getIsFavoritesInBudgetingMode } from '../store/selectors';

/** Budgeting hides the tab bar, which a screen that a link has opened needs. */
export const watchLeavingWishlist = guarded(takeEvery, isNavigation, function* endBudgeting() {
  const isBudgeting = yield* select(getIsFavoritesInBudgetingMode);
  if (isBudgeting && !isWishlistInFront()) yield* put(updateShowFavoritesInBudgetingMode(false));
});
