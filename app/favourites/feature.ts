/*
 * Hands the app the reducer, whose state lives under `favorites`, and the root saga.
 */
import type { Feature } from '../base/Feature';
import { favoritesReducer } from './store/reducer';
import { favoritesRootSaga } from './workflows/favoritesRootSaga';

export const feature: Feature = {
  reducers: { favorites: favoritesReducer },
  workflows: { favoritesRootSaga },
};
