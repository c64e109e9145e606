import type { Feature } from '../shell/registry/Feature';
import { authReducer } from './store/reducer';

export const feature: Feature = { reducers: { auth: authReducer } };
