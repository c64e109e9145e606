/*
 * Takes a card during sign-up and hands it to the payment methods store. The form gives its card
 * to `submit`, and the store answers with a posting flag, an error message and the flag of the
 * failure modal. The screen itself answers the prompt only when the consumer skips; after a submit
 * it just shows what the store reports.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { CardFailureModal } from '../../payment-methods/CardFailureModal';
import { paymentAddCard, resetNewCard } from '../../payment-methods/store/actions';
import type { NewCard } from '../../payment-methods/store/records';
import * as cards from '../../payment-methods/store/selectors';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { showBillingAddress } from '../../profile/store/addresses';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { AddressItem } from '../../ui/cards/AddressItem';
import { TLCardForm } from '../../ui/cards/TLCardForm';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLHeader } from '../../ui/text/TLHeader';
import { atoms } from '../../ui/theme/theme';
import { useDispatchOnLeave } from '../forms/useDispatchOnLeave';
import { usePromptAnswer } from './usePromptAnswer';

const text = (key: string) => t(`register.addNewCard.${key}`);

/** The card step of the redesign. The profile's workflow leads on when a card is saved or the step is skipped. */
export function RegisterAddCardV2() {
  const isPosting = useSelector(cards.getIsPosting);
  // Its first value also seeds `initialCard`. Later changes in the store reach `submit` through
  // this variable, but not the form's initial card.
  const newCard = useSelector(cards.getNewCard);
  const errorMessage = useSelector(cards.getErrorMessage);
  // While the modal is up, the inline error is held back, so the same failure isn't told twice,
  // and the form that returns after the spinner doesn't take the focus.
  const showFailureModal = useSelector(cards.getShowFailureModal);
  const countryCode = useSelector(getCountryCode);
  const dispatch = useDispatch();
  const skip = usePromptAnswer();
  // The spinner removes the form; a refused card comes back as it was typed.
  const [initialCard, setInitialCard] = useState(newCard);
  // The action creator is passed as it is, not wrapped in an arrow. Its identity stays the same,
  // so the reset waits for the unmount; a new function in each render would dispatch it after
  // every re-render.
  useDispatchOnLeave(resetNewCard);

  function submit(card: NewCard) {
    // Kept without the address swap below, so the form gets back just what it handed in.
    setInitialCard(card);
    // The billing address may have changed since the form read its card.
    dispatch(paymentAddCard({ ...card, address: newCard.address }, 'REGISTRATION'));
  }

  return (
    <View style={[atoms.flx_i, atoms.bg_white]}>
      <SafeAreaView edges={['top', 'bottom']} style={atoms.flx_i}>
        <TLLoadingContainer scroll isLoading={isPosting} style={atoms.pb3}>
          <View style={atoms.mb4}>
            <TLHeader subheader={text('subHeader')}>{text('header')}</TLHeader>
          </View>
          <TLCardForm
            isRegisterAddCardV2
            initialCard={initialCard}
            buttonTitle={text('header')}
            disableAutofocus={showFailureModal}
            onSubmit={submit}
          >
            {errorMessage && !showFailureModal ? (
              <TLErrorText accessibilityLabel="Error message" style={atoms.mt3}>
                {errorMessage}
              </TLErrorText>
            ) : null}
            {showBillingAddress(countryCode) && <AddressItem />}
          </TLCardForm>
          <View style={[atoms.aic, atoms.mt3]}>
            <TLBlueLink onPress={skip}>{text('skip')}</TLBlueLink>
          </View>
        </TLLoadingContainer>
      </SafeAreaView>
      <CardFailureModal />
    </View>
  );
}
