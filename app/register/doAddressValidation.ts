import { put, select, takeLatest } from 'typed-redux-saga';
import { guarded } from '../base/workflows/guarded';
import { getConsumer } from '../profile/store/consumerSelectors';
import {
  ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST,
  type addressClientSideValidation,
  addressValidationFailure,
  addressValidationSuccess,
} from './address-validation/store/actions';
import { validatePOBoxPresence } from './address-validation/validatePOBoxPresence';

/**
 * Answers with the action that it put. Judges by the consumer's own country, whatever the address says; it may not be
 * known yet.
 */
export function* doAddressValidation({ address }: ReturnType<typeof addressClientSideValidation>) {
  const { countryCode } = yield* select(getConsumer);
  for (const line of ['line1', 'line2'] as const) {
    const { isValid, description } = validatePOBoxPresence(address[line] ?? '', countryCode);
    if (!isValid && !address.forShipping) {
      return yield* put(addressValidationFailure(line, description));
    }
  }
  return yield* put(addressValidationSuccess());
}

export const addressValidationRootSaga = guarded(
  takeLatest,
  ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST,
  doAddressValidation,
);
