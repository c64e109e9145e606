import type { Feature } from '../base/Feature';
import { watchFavourites } from './workflows/fetchFavourites';

export const feature: Feature = { workflows: { favoritesRootSaga: watchFavourites } };
