import { useSelector, useStore } from 'react-redux';
import {
  newCardDetailsChanged,
  useNewPaymentMethod as toNewCard,
} from '../../payment-methods/store/actions';
import type { NewCard } from '../../payment-methods/store/records';
import {
  getErrorMessage,
  getNewCard,
  getNewCardTabSelected,
} from '../../payment-methods/store/selectors';
import { dismissKeyboard } from '../../platform/keyboard';
import { showBillingAddress } from '../../profile/store/addresses';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { TLCardForm } from '../../ui/cards/TLCardForm';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  buttonTitle: string;
  showFailureModal: boolean;
  onConfirm: (card: NewCard) => void;
}

export function NewCardTab({ buttonTitle, showFailureModal, onConfirm }: Props) {
  const { dispatch, getState } = useStore<StoreState>();
  const newCard = useSelector(getNewCard);
  const isChosen = useSelector(getNewCardTabSelected);
  const errorMessage = useSelector(getErrorMessage);
  const countryCode = useSelector(getCountryCode);

  // Saved cards that come only now leave what is typed in front.
  function stayInFront({ cardNumber, cardHolderName }: NewCard) {
    if (!isChosen && (cardNumber || cardHolderName)) dispatch(toNewCard());
  }

  // The form still holds the address that it began with; the store has the one chosen since.
  function submit({ address: _, ...card }: NewCard) {
    dismissKeyboard();
    dispatch(newCardDetailsChanged(card));
    onConfirm(getNewCard(getState()));
  }

  return (
    <TLCardForm
      buttonV2
      initialCard={newCard}
      buttonTitle={buttonTitle}
      showBillingAddress={showBillingAddress(countryCode)}
      disableAutofocus={showFailureModal}
      onChange={stayInFront}
      onSubmit={submit}
    >
      {errorMessage !== undefined && !showFailureModal && (
        <TLErrorText accessibilityLabel="Error message" style={atoms.mt2}>
          {errorMessage}
        </TLErrorText>
      )}
    </TLCardForm>
  );
}
