import { Platform, type TextInputProps } from 'react-native';

/** A "district" is a part of a city. */
export type AddressPart = 'line1' | 'line2' | 'district' | 'city' | 'state' | 'postcode';

type Names<Property extends keyof TextInputProps> = Record<AddressPart, TextInputProps[Property]>;

const android: Names<'autoComplete'> = {
  line1: 'street-address',
  line2: 'postal-address-extended',
  district: 'off',
  city: 'postal-address-locality',
  state: 'postal-address-region',
  postcode: 'postal-code',
};
const ios: Names<'textContentType'> = {
  line1: 'streetAddressLine1',
  line2: 'streetAddressLine2',
  district: 'sublocality',
  city: 'addressCity',
  state: 'addressState',
  postcode: 'postalCode',
};

/** Lets the phone fill in a part of the consumer's address. React Native maps the browsers' names to the wrong parts. */
export const addressAutofill = (part: AddressPart): TextInputProps =>
  Platform.OS === 'ios' ? { textContentType: ios[part] } : { autoComplete: android[part] };
