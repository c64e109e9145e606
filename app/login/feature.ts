import type { Feature } from '../shell/registry/Feature';
import { authReducer } from './store/reducer';
import { authRootSaga } from './workflows/authRootSaga';

export const feature: Feature = {
  reducers: { auth: authReducer },
  workflows: { authRootSaga },
};
