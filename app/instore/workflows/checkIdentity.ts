import { select } from 'typed-redux-saga';
import { endsUnseen } from '../../id-check/endsUnseen';
import {
  getIsIdNotRequired,
  getIsIdVerified,
  getShouldShowIdCheck,
} from '../../id-check/store/selectors';

/** Runs the identity check for a consumer who needs one. True when none was needed. */
export function* checkIdentity() {
  if ((yield* select(getIsIdVerified)) || (yield* select(getIsIdNotRequired))) return true;
  const isUnseen = yield* endsUnseen('PRE_BARCODE_CREATION');
  // The check's screens lead back to the tab, which asks again. If none opened, the status was only not known yet.
  return isUnseen && !(yield* select(getShouldShowIdCheck));
}
