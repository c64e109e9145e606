/*
 * Joins the reducer and the root saga of the check into one feature.
 */
import type { Feature } from '../base/Feature';
import { idCheckReducer } from './store/reducer';
import { idCheckRootSaga } from './workflows/idCheckRootSaga';

export const feature: Feature = {
  reducers: { idCheck: idCheckReducer },
  workflows: { idCheckRootSaga },
};
