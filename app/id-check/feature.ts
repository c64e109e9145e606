import type { Feature } from '../shell/registry/Feature';
import { watchIdCheck } from './workflows/startIdCheck';

export const feature: Feature = { workflows: { idCheckRootSaga: watchIdCheck } };
