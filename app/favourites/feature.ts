import type { Feature } from '../shell/registry/Feature';
import { watchFavourites } from './workflows/fetchFavourites';

export const feature: Feature = { workflows: { favoritesRootSaga: watchFavourites } };
