import type { CountryCode } from '../../base/settings';
import { countryCodeMap } from '../../ui/mobile/countryCodeMap';

/** Phones fill in "+61 491 570 006"; the fields beside a calling code take "0491570006". */
export function dialledAtHome(typed: string, countryCode: CountryCode) {
  const number = typed.replace(/[\s().-]/g, '');
  const { short: callingCode } = countryCodeMap[countryCode];
  if (!number.startsWith(callingCode)) return number;
  const local = number.slice(callingCode.length).replace(/^0/, '');
  return callingCode === '+1' ? local : `0${local}`;
}
