/*
 * Draws an underlined link that asks the store to show the help centre for the consumer's country.
 * The link's own `onPress` comes after the spread props, so one given by the caller has no effect.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { showHelpCenterReturnsAndRefunds } from '../../services/helpdesk/actions';
import type { TLTextProps } from '../../ui/text/TLText';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';

/** Opens the help centre at its articles on returns and refunds. */
export function ReturnsHelpLink(link: TLTextProps) {
  const dispatch = useDispatch();
  const countryCode = useSelector(getCountryCode);
  return (
    <UnderlinedLink
      {...link}
      onPress={() => dispatch(showHelpCenterReturnsAndRefunds(countryCode))}
    />
  );
}
