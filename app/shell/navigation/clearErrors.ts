import { all, put, takeLatest } from 'typed-redux-saga';
import {
  BACK,
  type BackRecord,
  NAVIGATE,
  type NavigateRecord,
} from '../../base/navigation/records';
import { clearError } from '../../base/workflows/clearError';
import { guarded } from '../../base/workflows/guarded';

function* clearErrors({ keepsErrors }: NavigateRecord | BackRecord) {
  if (!keepsErrors) yield* put(clearError());
}

/** An error text belongs to the screen it came up on. */
export const watchNavigate = guarded(takeLatest, NAVIGATE, clearErrors);
export const watchNavigateBack = guarded(takeLatest, BACK, clearErrors);

export function* navigationRootSaga() {
  yield* all([watchNavigate(), watchNavigateBack()]);
}
