/*
 * Draws a full-width button whose press starts the summary flow and opens the modal at once,
 * without waiting for the flow's outcome.
 */
import { useDispatch } from 'react-redux';
import { showAvailableToSpendModal } from '../../../base/navigation/navigationActions';
import { useNavigation } from '../../../base/navigation/useNavigation';
import { initiateGetPreApprovalSummaryFlow } from '../../../instore/store/actions';
import { ProductAnalytics } from '../../../services/analytics/ProductAnalytics';
import { TLButton } from '../../../ui/buttons/TLButton';

/** Opens how much the consumer may spend. */
export function AvailableToSpendButton({ type = 'primary' }: { type?: 'primary' | 'secondary' }) {
  const dispatch = useDispatch();
  const navigation = useNavigation();

  function showAmount() {
    ProductAnalytics.logEvent('Check Available to Spend - Click');
    // This goes to the store and the next dispatch to the navigator. The flow is started first, so
    // the request is already made when the modal is asked for.
    dispatch(initiateGetPreApprovalSummaryFlow('BARCODE'));
    navigation.dispatch(showAvailableToSpendModal());
  }

  return (
    <TLButton
      fullWidth
      type={type}
      I18nId="orders.availableToSpend.button.availableToSpend"
      onPress={showAmount}
    />
  );
}
