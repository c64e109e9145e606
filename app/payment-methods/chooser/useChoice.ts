import { useDispatch } from 'react-redux';
import { easeNextLayout } from '../../platform/layoutAnimation';
import { existingCardSelected } from '../store/actions';
import { useChooser } from '../useChooser';

/** A saved card or Apple Pay. */
export function useChoice(cardToken: string | null, cardMethod: string | null) {
  const dispatch = useDispatch();
  const { applePaySelected, selectApplePay, logChange } = useChooser(
    cardToken,
    cardMethod,
    'Change Payment Method',
  );
  return {
    applePaySelected,
    onSelectApplePay() {
      // With an empty wallet "Continue" pays with the store's choice: no card may stay there unmarked.
      if (cardMethod === 'APPLE_PAY') dispatch(existingCardSelected(cardToken));
      selectApplePay(true);
      if (!applePaySelected) logChange('ApplePay');
    },
    handleSelectCard(token: string) {
      easeNextLayout();
      selectApplePay(false);
      dispatch(existingCardSelected(token));
      if (applePaySelected) logChange('CreditCard');
    },
  };
}
