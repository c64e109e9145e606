import type { Feature } from '../base/Feature';
import { passwordResetReducer } from './password-reset/store/reducer';
import { passwordResetRootSaga } from './password-reset/workflows/passwordResetRootSaga';
import { authReducer } from './store/reducer';
import { authRootSaga } from './workflows/authRootSaga';

export const feature: Feature = {
  reducers: { auth: authReducer, passwordReset: passwordResetReducer },
  workflows: { authRootSaga, passwordResetRootSaga },
};
