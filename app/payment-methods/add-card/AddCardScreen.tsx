import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fromHere, type Here } from '../../base/navigation/fromHere';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import type { RouteName } from '../../base/navigation/routes';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { showBillingAddress } from '../../profile/store/addresses';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { AddressItem } from '../../ui/cards/AddressItem';
import { TLCardForm } from '../../ui/cards/TLCardForm';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { CardFailureModal } from '../CardFailureModal';
import { paymentAddCard, resetNewCard } from '../store/actions';
import type { NewCard } from '../store/records';
import * as cards from '../store/selectors';

interface AddCardParams {
  /** Where a success leads; without it, one screen back. */
  backRouteName?: RouteName;
}

declare global {
  interface RouteParameters {
    addCard: AddCardParams;
    addCardInPreApprovals: AddCardParams;
    tolvenarCardAddNewCard: AddCardParams;
  }
}

export function AddCardScreen({ navigation }: ScreenProps<'addCard'>) {
  const dispatch = useDispatch();
  const countryCode = useSelector(getCountryCode);
  const newCard = useSelector(cards.getNewCard);
  const address = useSelector(cards.getBillingAddress) ?? null;
  const isPosting = useSelector(cards.getIsPosting);
  const errorMessage = useSelector(cards.getErrorMessage);
  const showFailureModal = useSelector(cards.getShowFailureModal);
  const challenge = useSelector(cards.get3DSChallengeState);
  const [submitted, setSubmitted] = useState<NewCard>();

  // Saved late, it closes while the consumer may be typing a card for an order.
  const lastDigits = useRef<string>(undefined);
  useEffect(() => () => void dispatch(resetNewCard(lastDigits.current)), [dispatch]);

  function submit(card: NewCard) {
    dismissKeyboard();
    setSubmitted(card);
    lastDigits.current = card.cardNumber?.slice(-4);
    const here = fromHere();
    dispatch(paymentAddCard({ ...card, address }, 'PROFILE', () => finish(here)));
  }

  /** Whoever is in another tab by now stays there, and finds the form closed. */
  function finish(here: Here) {
    const routeName = navigation.state.params?.backRouteName;
    const isLedOn = routeName && here.move(toRouteNamed(routeName));
    if (!isLedOn) here.goBack();
  }

  return (
    <SafeAreaView edges={['bottom']} style={[atoms.flx_i, atoms.bg_white]}>
      <TLLoadingContainer scroll scrollToEnd={errorMessage !== undefined} isLoading={isPosting}>
        <TLTitleText style={atoms.mb4}>{t('cards.addCard.header')}</TLTitleText>
        <TLCardForm
          initialCard={submitted ?? newCard}
          buttonTitle={t('cards.addCard.createCard')}
          isLoading={submitted !== undefined}
          disableAutofocus={challenge !== null || showFailureModal}
          onSubmit={submit}
        >
          {showBillingAddress(countryCode) && <AddressItem />}
          {errorMessage !== undefined && !showFailureModal && (
            <TLErrorText accessibilityLabel="Error message" style={atoms.mt3}>
              {errorMessage}
            </TLErrorText>
          )}
        </TLCardForm>
      </TLLoadingContainer>
      <CardFailureModal />
    </SafeAreaView>
  );
}
