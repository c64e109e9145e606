/*
 * Shows the default card with its other fields locked and asks for the security code alone. A code
 * of the right length goes out as `submitCardCvv`, and the form shows its loading state while the
 * tokenize request runs. Closing the sheet cancels the whole pre-approval through
 * `useSwitchToCard`; unmounting it cancels the request for the code as well.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { DottedLine } from '../../instore-card/DottedLine';
import {
  cancelCardCvv,
  submitCardCvv,
  TOKENIZE_CARD_REQUEST,
} from '../../payment-methods/store/actions';
import { getDefaultCard } from '../../payment-methods/store/selectors';
import { useIsLoading } from '../../services/loading/isLoading';
import { securityCodeLengthOf } from '../../ui/cards/paymentCardFormat';
import { TLCardForm } from '../../ui/cards/TLCardForm';
import { KeyboardSpace } from '../../ui/sheets/KeyboardSpace';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { useSwitchToCard } from './useSwitchToCard';

const TEXTS = 'POS.card.inStore.bottomSheetCvv';

/** Asks for the security code that the creation of a pre-approval waits for. That closes it, too. */
export function TolvenarCardCVV() {
  const dispatch = useDispatch();
  const card = useSelector(getDefaultCard);
  const isTokenising = useIsLoading(TOKENIZE_CARD_REQUEST);
  const switchToCard = useSwitchToCard();
  const length = securityCodeLengthOf(card?.brand);

  // Runs on each unmount, however the sheet goes away, so it also follows a code that was
  // submitted.
  useEffect(() => () => void dispatch(cancelCardCvv()), [dispatch]);

  // A code of another length is dropped here without a word: if the brand's length is 4, '123'
  // dispatches nothing.
  function submit({ cardSecurityCode }: { cardSecurityCode?: string }) {
    if (cardSecurityCode?.length === length) dispatch(submitCardCvv(cardSecurityCode));
  }

  // Letting handled taps persist makes the button react to the first press while the keyboard is
  // open; otherwise that press would just close the keyboard.
  return (
    <TLBottomSheet hidePill showCloseButton title={t(`${TEXTS}.header`)} onClose={switchToCard}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[atoms.ph3, atoms.pb3]}
      >
        <DottedLine />
        <TLText style={[atoms.f5, atoms.b, atoms.mv3]} I18nId={`${TEXTS}.title`} />
        <TLCardForm
          initialCard={card}
          cardNumberEditable={false}
          cardNameEditable={false}
          cardExpiryEditable={false}
          showCardHolderName={false}
          showCardTypeInFront
          highlightBorderWhenFocus
          dismissKeyboard={false}
          hideFormWhenLoading
          isLoading={isTokenising}
          buttonTitle={t(`${TEXTS}.button`)}
          onSubmit={submit}
        />
      </ScrollView>
      <KeyboardSpace />
    </TLBottomSheet>
  );
}
