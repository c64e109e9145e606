import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../i18n/translator';
import { easeNextLayout } from '../platform/layoutAnimation';
import { getCardIssuerCheckEnabled } from '../services/flags/store/selectors';
import { TLButton } from '../ui/buttons/TLButton';
import { TLKeyboardAwareScrollView } from '../ui/inputs/TLKeyboardAwareScrollView';
import { LoadingBody } from '../ui/screens/LoadingBody';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';
import { ApplePayListItem } from './ApplePayListItem';
import { ApplePaySetUpButton } from './ApplePaySetUpButton';
import { BlockedCardNotice } from './BlockedCardNotice';
import { ChooserTabs } from './chooser/ChooserTabs';
import { OrderCards } from './chooser/OrderCards';
import { useChoice } from './chooser/useChoice';
import { LearnApplePayLink } from './LearnApplePayLink';
import { PaymentCardForm } from './PaymentCardForm';
import { addCardError, useNewPaymentMethod as toNewCard } from './store/actions';
import type { CardParams } from './store/records';
import * as cards from './store/selectors';
import { useApplePayOffer } from './useApplePayOffer';

export interface PaymentChoice {
  /** Of no use with Apple Pay. */
  cardParams: CardParams;
  isNewCard: boolean;
  isPayingWithApplePay: boolean;
}

interface Props {
  /** What the order is paid with now. */
  cardToken?: string | null;
  cardMethod?: string | null;
  /** A spinner stands in its place. */
  isBusy?: boolean;
  confirmAction: (choice: PaymentChoice) => void;
  showAllCards?: boolean;
  buttonDisabledUntilSelectionChanges?: boolean;
  showApplePayPayNow?: boolean;
  showFailureModal?: boolean;
}

/** Chooses what pays an order, in the older design. It fills the room it is given, and scrolls. */
export function PaymentsContainer({
  cardToken = null,
  cardMethod = null,
  isBusy = false,
  confirmAction,
  showAllCards = false,
  buttonDisabledUntilSelectionChanges = false,
  showApplePayPayNow = false,
  showFailureModal,
}: Props) {
  const dispatch = useDispatch();
  const hasCards = useSelector(cards.hasCards);
  const newCard = useSelector(cards.getNewCard);
  const token = useSelector(cards.getExistingCardToken);
  const selectedCard = useSelector(cards.getSelectedCard);
  const isCardAllowed = useSelector(cards.getIsSelectedCardAllowed);
  const cardSecurityCode = useSelector(cards.getExistingCardSecurityCode);
  const isOnNewCardTab = useSelector(cards.getNewCardTabSelected);
  const checksIssuer = useSelector(getCardIssuerCheckEnabled);
  const applePay = useApplePayOffer(showApplePayPayNow);
  const { applePaySelected, onSelectApplePay, handleSelectCard } = useChoice(cardToken, cardMethod);
  const [showsAll, setShowsAll] = useState(showAllCards || !cardToken);
  const [hasConfirmed, setHasConfirmed] = useState(false);

  const isApplePayOrder = cardMethod === 'APPLE_PAY';
  const hasTabs = hasCards || isApplePayOrder;
  const isTyping = !isBusy && !hasTabs && Boolean(newCard.cardNumber || newCard.cardHolderName);
  const showsForm = isOnNewCardTab || !hasTabs;
  const isNewCard = isOnNewCardTab || !hasCards;
  const isBlocked = checksIssuer && !applePaySelected && !isCardAllowed;
  const hasSelectionChanged = applePaySelected ? !isApplePayOrder : token !== cardToken;
  // The order's own method may be none of these, such as a bank account.
  const isChosen = applePaySelected || selectedCard !== undefined;
  const shouldButtonBeDisabled =
    !showsForm &&
    (!isChosen || isBlocked || (buttonDisabledUntilSelectionChanges && !hasSelectionChanged));

  // Saved cards that come only now leave what is typed in front. Once: it takes the form's error away.
  useEffect(() => {
    if (isTyping && !isOnNewCardTab) dispatch(toNewCard());
  }, [dispatch, isTyping, isOnNewCardTab]);

  function clientSideValidation() {
    const lacksCode = !isNewCard && selectedCard?.cvvRequired && !cardSecurityCode;
    if (lacksCode) dispatch(addCardError(t('payments.container.clientSideValidation')));
    return !lacksCode;
  }

  function handleContinuePressed(isPayingWithApplePay: boolean) {
    if (!clientSideValidation() && !isPayingWithApplePay) return;
    setHasConfirmed(true);
    const cardParams = isNewCard ? newCard : { token, cardSecurityCode };
    confirmAction({ cardParams, isNewCard, isPayingWithApplePay });
  }

  function showAll() {
    easeNextLayout();
    setShowsAll(true);
  }

  if (isBusy) return <LoadingBody style={atoms.pv4} />;

  const continueButton = (
    <TLButton
      accessibilityLabel="confirmButton"
      testID="confirmPaymentButton"
      I18nId="payments.container.continue"
      style={showsForm ? atoms.mb3 : atoms.mv3}
      disabled={shouldButtonBeDisabled}
      onPress={() => handleContinuePressed(false)}
    />
  );

  const form = (
    <>
      <PaymentCardForm isLoading={hasConfirmed} showFailureModal={showFailureModal} />
      <View style={atoms.mt3}>{continueButton}</View>
      {applePay.isSettable && <ApplePaySetUpButton />}
    </>
  );

  const canContinue = applePay.isSettable ? hasCards : !applePaySelected || applePay.canPayNow;
  const savedMethods = (
    <>
      <OrderCards
        cardToken={cardToken}
        selectedToken={applePaySelected ? null : token}
        showsAll={showsAll}
        onShowAll={showAll}
        onSelect={handleSelectCard}
      />
      {(applePay.isUsable || isApplePayOrder) && (
        <>
          <ApplePayListItem selectable selected={applePaySelected} onPress={onSelectApplePay} />
          <LearnApplePayLink />
        </>
      )}
      {isApplePayOrder && applePaySelected && !applePay.isPossible && (
        <TLText I18nId="payments.container.issueText" style={[atoms.f6, atoms.mt3]} />
      )}
      {isBlocked && selectedCard && <BlockedCardNotice card={selectedCard} />}
      {applePaySelected && applePay.isUsable ? (
        <TLButton
          I18nId="payments.container.confirm"
          style={atoms.mv3}
          disabled={shouldButtonBeDisabled}
          onPress={() => handleContinuePressed(true)}
        />
      ) : (
        canContinue && continueButton
      )}
      {applePay.isSettable && <ApplePaySetUpButton />}
    </>
  );

  return (
    <View style={atoms.flx_i}>
      {hasTabs && <ChooserTabs />}
      <TLKeyboardAwareScrollView>
        <View style={[atoms.ph4, atoms.pv3]}>{showsForm ? form : savedMethods}</View>
      </TLKeyboardAwareScrollView>
    </View>
  );
}
