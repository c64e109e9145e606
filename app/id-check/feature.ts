import type { Feature } from '../base/Feature';
import { watchIdCheck } from './workflows/startIdCheck';

export const feature: Feature = { workflows: { idCheckRootSaga: watchIdCheck } };
