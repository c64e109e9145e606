/*
 * Shows TLMobileInput with its country and number. Both calls return the new value under the name
 * of its prop. Country and enabled list are chosen separately and may not match.
 */
import { show } from '../gallery/exhibit';
import { calls, oneOf, text } from '../gallery/fields';
import { TLMobileInput } from './TLMobileInput';

export const exhibit = show(TLMobileInput, {
  countryCode: oneOf(['AU', 'NZ', 'US', 'CA', 'GB']),
  enabledCountryCodes: oneOf({ 'AU, NZ': ['AU', 'NZ'], 'US, CA': ['US', 'CA'], GB: ['GB'] }),
  onCountryCodeChange: calls((countryCode) => ({ countryCode })),
  value: text(''),
  onChange: calls(({ nativeEvent }) => ({ value: nativeEvent.text })),
  error: text(),
});
