import type { TextInputProps } from 'react-native';
import type { AddressPart } from './addressAutofill';

const names: Record<AddressPart, string> = {
  line1: 'address-line1',
  line2: 'address-line2',
  district: 'address-level3',
  city: 'address-level2',
  state: 'address-level1',
  postcode: 'postal-code',
};

export const addressAutofill = (part: AddressPart) => ({
  autoComplete: names[part] as TextInputProps['autoComplete'],
});
