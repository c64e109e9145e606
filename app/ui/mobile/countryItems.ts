import type { CountryCode } from '../../base/settings';
import { t } from '../../i18n/translator';
import type { PickerItem } from '../pickers/PickerItem';
import { countryCodeMap } from './countryCodeMap';

export interface CountryChoice {
  /** Nothing shows as chosen where this country isn’t on offer. */
  countryCode: string;
  /** The countries on offer, in this order. */
  enabledCountryCodes: readonly string[];
  onCountryCodeChange?: (countryCode: CountryCode) => void;
}

/** Rows of the picker that chooses the calling code before a mobile number. */
export const countryItems = (
  enabledCountryCodes: readonly string[],
  flagOf: (countryCode: CountryCode) => PickerItem['icon'],
) =>
  enabledCountryCodes.filter(hasCallingCode).map((value) => {
    const callingCode = countryCodeMap[value].short;
    const label = `${t(`countryNamesByCode.${value}`)} (${callingCode})`;
    return { label, icon: flagOf(value), value, callingCode };
  });

const hasCallingCode = (countryCode: string): countryCode is CountryCode =>
  Object.hasOwn(countryCodeMap, countryCode);
