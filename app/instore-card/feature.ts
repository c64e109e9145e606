import type { Feature } from '../base/Feature';
import { tolvenarCardReducer } from './store/reducer';
import { tolvenarCardRootSaga } from './workflows/tolvenarCardRootSaga';

export const feature: Feature = {
  reducers: { tolvenarCard: tolvenarCardReducer },
  workflows: { tolvenarCardRootSaga },
};
