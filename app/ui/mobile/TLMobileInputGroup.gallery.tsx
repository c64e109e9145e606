/*
 * Sets up the gallery page of the mobile number box, pairing its props with fields to change or
 * calls to watch.
 */
import { show } from '../gallery/exhibit';
import { atomNames, calls, oneOf, text, yesNo } from '../gallery/fields';
import { TLMobileInputGroup } from './TLMobileInputGroup';

/**
 * `countryCode` and `enabledCountryCodes` vary on their own, so "AU" with "US, CA" shows the box
 * with no country chosen.
 */
export const exhibit = show(TLMobileInputGroup, {
  countryCode: oneOf(['AU', 'NZ', 'US', 'CA', 'GB']),
  enabledCountryCodes: oneOf({ 'AU, NZ': ['AU', 'NZ'], 'US, CA': ['US', 'CA'], GB: ['GB'] }),
  onCountryCodeChange: calls((countryCode) => ({ countryCode })),
  value: text(''),
  onChangeText: calls((value) => ({ value })),
  editable: yesNo(true),
  error: text(),
  containerStyle: atomNames(),
  wrapperStyle: atomNames(),
  frontendValidation: calls(),
});
