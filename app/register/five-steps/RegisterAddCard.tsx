import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { leave } from '../../base/navigation/leave';
import { t } from '../../i18n/translator';
import { CardFailureModal } from '../../payment-methods/CardFailureModal';
import { PaymentCardForm } from '../../payment-methods/PaymentCardForm';
import { paymentAddCard, resetNewCard } from '../../payment-methods/store/actions';
import {
  getIsPosting,
  getNewCard,
  getShowFailureModal,
} from '../../payment-methods/store/selectors';
import { dismissKeyboard } from '../../platform/keyboard';
import { TLOnboardingContainer } from '../../ui/screens/TLOnboardingContainer';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { atoms } from '../../ui/theme/theme';
import { useDispatchOnLeave } from '../forms/useDispatchOnLeave';
import { RegisterStepFooter } from './RegisterStepFooter';

/** Step 5. The profile's workflow leads on when a card is saved or this route is left by its name. */
export function RegisterAddCard() {
  const isPosting = useSelector(getIsPosting);
  const newCard = useSelector(getNewCard);
  const showFailureModal = useSelector(getShowFailureModal);
  const dispatch = useDispatch();
  // A form that comes back with a refusal takes no focus: the keyboard would cover the text.
  const [wasSent, setWasSent] = useState(false);
  useDispatchOnLeave(resetNewCard);

  function submit() {
    dismissKeyboard();
    setWasSent(true);
    dispatch(paymentAddCard(newCard, 'REGISTRATION'));
  }

  return (
    <>
      <TLOnboardingContainer
        header={t('register.addCard.header')}
        isLoading={isPosting}
        style={atoms.pt0}
      >
        <View style={[atoms.asfs, atoms.mt3]}>
          <TLBlueLink I18nId="register.addCard.skip" onPress={() => leave('registerAddCard')} />
        </View>
        <View>
          <PaymentCardForm isLoading={wasSent} showFailureModal={showFailureModal} />
        </View>
        <RegisterStepFooter step={5} onPress={submit} />
      </TLOnboardingContainer>
      <CardFailureModal />
    </>
  );
}
