import type { ConsumerAddress } from '../../../profile/store/addresses';

export const ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST = 'ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST';
export const ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS = 'ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS';
export const ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE = 'ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE';
export const RESET_CLIENT_SIDE_ADDRESS_VALIDATION = 'RESET_CLIENT_SIDE_ADDRESS_VALIDATION';

export type AddressLine = 'line1' | 'line2';

/** An address for parcels alone passes whatever it holds. */
type AddressToValidate = Pick<ConsumerAddress, AddressLine> & { forShipping?: boolean };

export const addressClientSideValidation = (address: AddressToValidate) =>
  ({ type: ADDRESS_CLIENT_SIDE_VALIDATION_REQUEST, address }) as const;
export const addressValidationSuccess = () =>
  ({ type: ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS }) as const;
export const addressValidationFailure = (errorKey: AddressLine, errorMessage?: string) =>
  ({ type: ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE, errorKey, errorMessage }) as const;
export const resetAddressErrors = () => ({ type: RESET_CLIENT_SIDE_ADDRESS_VALIDATION }) as const;
