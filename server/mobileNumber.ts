import type { Country } from './countries';

/** The number as it is dialled at home: "+61 491 570 006" is "0491570006". */
export function homeNumber(typed: string, { callingCode, mobile }: Country) {
  const digits = typed.replace(/\D/g, '');
  const local = isInternational(typed)
    ? digits.replace(/^00/, '').slice(callingCode.length)
    : digits;
  return mobile.test(local) ? local : `0${local.replace(/^0/, '')}`;
}

/** Written with the calling code of another country. */
export function isForeign(typed: string, { callingCode }: Country) {
  const digits = typed.replace(/\D/g, '').replace(/^00/, '');
  return isInternational(typed) && !digits.startsWith(callingCode);
}

/** "*****70006": enough for the owner to know which number is meant. */
export const maskNumber = (number: string) => number.slice(-5).padStart(number.length, '*');

const isInternational = (typed: string) => /^\s*(\+|00)/.test(typed);
