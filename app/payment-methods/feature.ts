import type { Feature } from '../base/Feature';
import { watchCardConfiguration } from './workflows/fetchCardConfiguration';

export const feature: Feature = { workflows: { cardsRootSaga: watchCardConfiguration } };
