import { useDispatch, useSelector } from 'react-redux';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { showHelpCenterIdCheck } from '../../services/helpdesk/actions';

/** Opens the help centre on the articles about identity checks in the consumer's country. */
export function useShowIdCheckHelp() {
  const dispatch = useDispatch();
  const countryCode = useSelector(getCountryCode);
  return () => void dispatch(showHelpCenterIdCheck(countryCode));
}
