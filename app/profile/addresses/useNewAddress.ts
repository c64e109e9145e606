/*
 * Holds the entry for a new delivery address while it is filled in, and dispatches it to the store
 * on saving. Name and phone number start from the route's parameters, change through one merging
 * setter, and travel to the other screen as parameters of its route.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { NavigationHandle } from '../../base/navigation/table';
import { isValidPhoneNumber } from '../../register/checks/contacts';
import { dialledAtHome } from '../../register/checks/dialledAtHome';
import type { ConsumerAddress } from '../store/addresses';
import { createNewConsumerDeliveryAddress } from '../store/consumerActions';
import { getCountryCode } from '../store/consumerSelectors';
import { useFreshStart } from '../useFreshStart';

/** What was typed on the other adding screen. */
interface Carried {
  deliveryName?: string;
  phoneNumber?: string;
}

/**
 * A module can add to a global interface just through this block; both routes take the same
 * fields.
 */
declare global {
  interface RouteParameters {
    addDeliveryAddress: Carried;
    addDeliveryAddressForm: Carried;
  }
}

interface Typed {
  name: string;
  phoneNumber: string;
  phoneError?: string;
  preferred: boolean;
  address?: ConsumerAddress;
}

/**
 * Missing parameters, whole or in part, become empty strings; the address and the phone error
 * start undefined.
 */
const blank = ({ deliveryName = '', phoneNumber = '' }: Carried = {}): Typed => ({
  name: deliveryName,
  phoneNumber,
  preferred: false,
});

export type NewAddress = ReturnType<typeof useNewAddress>;

/** The delivery address that is being typed, by search or by hand. */
export function useNewAddress(navigation: NavigationHandle<Carried>) {
  const dispatch = useDispatch();
  const countryCode = useSelector(getCountryCode);
  const { params } = navigation.state;
  const [typed, setTyped] = useState(blank(params));
  // Kept to tell a new arrival from a mere re-render; the comparison is by reference.
  const [filledFrom, setFilledFrom] = useState(params);
  useFreshStart();

  // Each arrival brings a record of its own, also when it holds the same as the last.
  if (params !== filledFrom) {
    // Setting state while rendering makes React render again at once. This one must be set too, or
    // the condition would stay true and the rendering would loop.
    setFilledFrom(params);
    setTyped(blank(params));
  }

  // Merges into the latest state, so two changes in one event both survive.
  const change = (part: Partial<Typed>) => setTyped((earlier) => ({ ...earlier, ...part }));
  const { name, phoneNumber, preferred } = typed;
  return {
    ...typed,
    change,
    changePhone(text: string) {
      // The converted number is what gets checked and kept, not the text as typed.
      const number = dialledAtHome(text, countryCode);
      const { isValid, description } = isValidPhoneNumber(number);
      change({ phoneNumber: number, phoneError: isValid ? undefined : description });
    },
    carryTo(route: 'addDeliveryAddress' | 'addDeliveryAddressForm') {
      // The preferred mark and the address stay behind, and are then wiped here with the rest.
      navigation.navigate(route, { deliveryName: name, phoneNumber });
      setTyped(blank());
    },
    // The address comes from the caller, as the one in the entry may be undefined.
    save: (address: ConsumerAddress) =>
      dispatch(createNewConsumerDeliveryAddress({ name, phoneNumber, preferred, address })),
  };
}
