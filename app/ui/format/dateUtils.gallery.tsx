/*
 * Shows a short date as a country reads it: the sample 05/03/2024 becomes "March 05 2024" for US
 * and "05 March 2024" for the other choices.
 */
import { show } from '../gallery/exhibit';
import { oneOf, text } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { dateUtils } from './dateUtils';

const FormattedDate = ({ date, countryCode }: { date: string; countryCode: string }) => (
  <TLText style={atoms.f3}>{dateUtils.formatAsPreferredDateByCountry(date, countryCode)}</TLText>
);

export const exhibit = show(FormattedDate, {
  date: text('05/03/2024'),
  countryCode: oneOf(['US', 'AU', 'NZ', 'CA', 'GB']),
});
