import type { Action } from 'redux';
import * as address from './actions';

/** The line that was refused last, and why. */
interface AddressState {
  errorKey: address.AddressLine | null;
  errorMessage: string | null;
}

declare global {
  interface StoreState {
    address: AddressState;
  }
}

export const initialState: AddressState = { errorKey: null, errorMessage: null };

export function addressReducer(
  state = initialState,
  action: Action<string> & Partial<AddressState>,
): AddressState {
  switch (action.type) {
    case address.ADDRESS_CLIENT_SIDE_VALIDATION_FAILURE:
      return { errorKey: action.errorKey ?? null, errorMessage: action.errorMessage ?? null };
    case address.ADDRESS_CLIENT_SIDE_VALIDATION_SUCCESS:
    case address.RESET_CLIENT_SIDE_ADDRESS_VALIDATION:
      return initialState;
    default:
      return state;
  }
}
