/*
 * Registers the loyalty reducer under the `loyalty` state key, together with its root workflow.
 */
import type { Feature } from '../base/Feature';
import { loyaltyReducer } from './store/reducer';
import { loyaltyRoot } from './workflows/loyaltyRoot';

export const feature: Feature = {
  reducers: { loyalty: loyaltyReducer },
  workflows: { loyaltyRoot },
};
