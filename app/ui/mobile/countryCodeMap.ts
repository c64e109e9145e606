import type { CountryCode } from '../../base/settings';

/** Calling codes, and flags in one letter. Canada and the United States share theirs. */
export const countryCodeMap: Readonly<Record<CountryCode, { short: string; icon: string }>> = {
  AU: { short: '+61', icon: '🇦🇺' },
  CA: { short: '+1', icon: '🇨🇦' },
  NZ: { short: '+64', icon: '🇳🇿' },
  US: { short: '+1', icon: '🇺🇸' },
  GB: { short: '+44', icon: '🇬🇧' },
};
