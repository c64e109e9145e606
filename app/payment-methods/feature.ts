import type { Feature } from '../shell/registry/Feature';
import { watchCardConfiguration } from './workflows/fetchCardConfiguration';

export const feature: Feature = { workflows: { cardsRootSaga: watchCardConfiguration } };
