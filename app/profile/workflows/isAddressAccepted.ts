import type { SagaGenerator } from 'typed-redux-saga';
import {
  ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS,
  addressClientSideValidation,
} from '../../register/address-validation/store/actions';
import { doAddressValidation } from '../../register/doAddressValidation';
import type { ConsumerAddress } from '../store/addresses';

/** Before an address goes to the service. The form shows which line was refused. */
export function* isAddressAccepted(address: ConsumerAddress): SagaGenerator<boolean> {
  const { type } = yield* doAddressValidation(addressClientSideValidation(address));
  return type === ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS;
}
