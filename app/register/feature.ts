import type { Feature } from '../base/Feature';
import { addressReducer } from './address-validation/store/reducer';
import { addressValidationRootSaga } from './doAddressValidation';

export const feature: Feature = {
  reducers: { address: addressReducer },
  workflows: { addressValidationRootSaga },
};
