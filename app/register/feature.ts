import type { Feature } from '../base/Feature';
import { addressReducer } from './address-validation/store/reducer';
import { addressValidationRootSaga } from './doAddressValidation';
import { registerReducer } from './store/reducer';
import { registrationRootSaga } from './workflows/registrationRootSaga';

export const feature: Feature = {
  reducers: { register: registerReducer, address: addressReducer },
  workflows: { registrationRootSaga, addressValidationRootSaga },
};
