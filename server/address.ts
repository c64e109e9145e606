import { z } from 'zod';
import type { CountryCode } from '../app/base/settings';
import { countries, countryCodes } from './countries';
import { refuse } from './refuse';

export interface Address {
  line1: string;
  /** Absent rather than empty: the app joins what is there. */
  line2?: string;
  suburb: string;
  state: string;
  postcode: string;
  countryCode: CountryCode;
}

const text = z
  .string()
  .nullish()
  .transform((typed) => typed?.trim() ?? '');

export const typedAddress = z.object({
  line1: text,
  line2: text,
  suburb: text,
  state: text,
  postcode: text,
  countryCode: text,
});

/** Refuses what cannot be an address. Without a country of its own it lies in the account's. */
export function checkedAddress(
  { line2, ...typed }: z.output<typeof typedAddress>,
  home: CountryCode,
): Address {
  const countryCode = toCountryCode(typed.countryCode || home);
  const { postcode, states } = countries[countryCode];
  const state = states ? typed.state.toUpperCase() : typed.state;
  if (!typed.line1) refuse('invalid_object');
  if (!typed.suburb) refuse('address_suburb_required');
  if (states ? !states.includes(state) : /\d/.test(state)) refuse('address_state_invalid');
  if (!postcode.test(typed.postcode)) refuse('postcode_invalid');
  return { ...typed, state, countryCode, ...(line2 && { line2 }) };
}

export const toCountryCode = (typed: string) =>
  countryCodes.find((code) => code === typed.toUpperCase()) ?? refuse('invalid_object');
