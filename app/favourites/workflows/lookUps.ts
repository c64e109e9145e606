/*
 * Runs the `look` that a LOOK_UP_LATER action carries, through `untilTold`; with takeEvery,
 * several can go on side by side.
 */
import { call, takeEvery } from 'typed-redux-saga';
import { guarded } from '../../base/workflows/guarded';
import { untilSignOut } from '../../base/workflows/untilSignOut';
import { untilTold } from '../../services/workflows/readAnew';
import { LOOK_UP_LATER, type lookUpLater } from '../store/actions';

/** For wishlist calls, as `errand` does it for all others. */
export const watchLookUps = guarded(
  takeEvery,
  LOOK_UP_LATER,
  untilSignOut(function* lookUntilTold({ look }: ReturnType<typeof lookUpLater>) {
    yield* untilTold(function* tells() {
      try {
        yield* call(look);
        return true;
      } catch {
        // The error becomes a plain false, so `untilTold` gets an answer and the saga does not
        // end.
        return false;
      }
    });
  }),
);
