import type { Feature } from '../shell/registry/Feature';
import { addressValidationRootSaga } from './address-validation/doAddressValidation';
import { addressReducer } from './address-validation/store/reducer';

export const feature: Feature = {
  reducers: { address: addressReducer },
  workflows: { addressValidationRootSaga },
};
