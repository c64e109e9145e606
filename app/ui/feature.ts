/*
 * Joins the snack bar and the toast into one feature: a reducer for each under its own key, and
 * both root sagas.
 */
import type { Feature } from '../base/Feature';
import { snackBarRootSaga } from './snackBar/snackBarRootSaga';
import { snackBarReducer } from './snackBar/store/reducer';
import { toastReducer } from './toast/store/reducer';
import { toastRootSaga } from './toast/toastRootSaga';

export const feature: Feature = {
  reducers: { snackBar: snackBarReducer, toast: toastReducer },
  workflows: { snackBarRootSaga, toastRootSaga },
};
