/*
 * Keeps the snack bar now on show in the store, where `SET_CURRENT_SNACK_BAR` replaces it or, with
 * null, clears it.
 */
import type { Action } from 'redux';
import { SET_CURRENT_SNACK_BAR, type SnackBarConfig, type setCurrentSnackBar } from './actions';

interface SnackBarState {
  currentSnackBar: SnackBarConfig | null;
}

declare global {
  interface StoreState {
    snackBar: SnackBarState;
  }
}

export const INITIAL_STATE: SnackBarState = { currentSnackBar: null };

export function snackBarReducer(
  state: SnackBarState = INITIAL_STATE,
  anyAction: Action,
): SnackBarState {
  // The cast holds only once `type` is checked below; other actions, `QUEUE_SNACK_BAR` among them,
  // leave the state as it is.
  const action = anyAction as ReturnType<typeof setCurrentSnackBar>;
  return action.type === SET_CURRENT_SNACK_BAR ? { currentSnackBar: action.snackBar } : state;
}
