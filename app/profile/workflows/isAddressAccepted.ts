import type { SagaGenerator } from 'typed-redux-saga';
import {
  ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE,
  ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS,
  addressClientSideValidation,
} from '../../register/address-validation/store/actions';
import { ask } from '../../shell/launch/workflows/ask';
import type { ConsumerAddress } from '../store/addresses';

/** Before an address goes to the service. The form shows which line was refused. */
export function* isAddressAccepted(address: ConsumerAddress): SagaGenerator<boolean> {
  const { type } = yield* ask(addressClientSideValidation(address), [
    ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS,
    ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE,
  ]);
  return type === ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS;
}
