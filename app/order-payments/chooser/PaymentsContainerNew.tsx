import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useNavigation } from '../../base/navigation/useNavigation';
import { t } from '../../i18n/translator';
import { ApplePaySetUpButton } from '../../payment-methods/ApplePaySetUpButton';
import { BlockedCardNotice } from '../../payment-methods/BlockedCardNotice';
import type { PaymentChoice } from '../../payment-methods/PaymentsContainer';
import {
  addCardError,
  useNewPaymentMethod as toNewCard,
  useExistingPaymentMethod as toSavedMethods,
} from '../../payment-methods/store/actions';
import * as cards from '../../payment-methods/store/selectors';
import { useApplePayOffer } from '../../payment-methods/useApplePayOffer';
import * as flags from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { SegmentedControl } from '../../ui/tabs/SegmentedControl';
import { Tab } from '../../ui/tabs/Tab';
import { TLText } from '../../ui/text/TLText';
import { clearOfBar } from '../../ui/theme/clearOfBar';
import { atomSizes, atoms } from '../../ui/theme/theme';
import { BankAccountDisclaimer } from './BankAccountDisclaimer';
import { NewCardTab } from './NewCardTab';
import { SavedMethods } from './SavedMethods';
import { useMethodChoice } from './useMethodChoice';

interface Props {
  /** What the order is paid with now: a card's token or a bank account's id, and its kind. */
  methodId: string | null;
  paymentMethod: string | null;
  /** A spinner stands in its place. */
  isBusy: boolean;
  confirmAction: (choice: PaymentChoice) => void;
  buttonDisabledUntilSelectionChanges?: boolean;
  showApplePayPayNow?: boolean;
  showFailureModal: boolean;
}

/** Chooses what pays an order, in the redesign. `PaymentsContainer` is the older one. */
export function PaymentsContainerNew({
  methodId,
  paymentMethod,
  isBusy,
  confirmAction,
  buttonDisabledUntilSelectionChanges = false,
  showApplePayPayNow = false,
  showFailureModal,
}: Props) {
  const dispatch = useDispatch();
  const { routeName } = useNavigation().state;
  const hasCards = useSelector(cards.hasCards);
  const selectedCard = useSelector(cards.getSelectedCard);
  const isCardAllowed = useSelector(cards.getIsSelectedCardAllowed);
  const cardSecurityCode = useSelector(cards.getExistingCardSecurityCode);
  const isOnNewCardTab = useSelector(cards.getNewCardTabSelected);
  const checksIssuer = useSelector(flags.getCardIssuerCheckEnabled);
  const takesBankAccounts =
    useSelector(flags.getAchUpdatePaymentMethodEnabled) &&
    routeName === 'orderChangePreferredCardNew';
  const applePay = useApplePayOffer(showApplePayPayNow);
  const choice = useMethodChoice(methodId, paymentMethod, takesBankAccounts);
  if (isBusy) return <LoadingBody style={atoms.pv4} />;

  const { applePaySelected, bankAccountId, token } = choice;
  const isPaying = routeName === 'orderPaymentMain';
  const isApplePayOrder = paymentMethod === 'APPLE_PAY';
  const hasTabs = hasCards || isApplePayOrder;
  const showsForm = isOnNewCardTab || !hasTabs;
  const isBlocked = checksIssuer && choice.isCardChosen && !isCardAllowed;
  const shouldButtonBeDisabled =
    isBlocked || (buttonDisabledUntilSelectionChanges && !choice.hasSelectionChanged);
  const isPayingWithApplePay = applePaySelected && applePay.isUsable;
  // Apple Pay that can't pay here would go out as a card without a token, a bank account as one that nobody knows.
  const canConfirm = applePaySelected ? applePay.isUsable : Boolean(bankAccountId || selectedCard);
  const showsButton =
    isPayingWithApplePay ||
    (applePay.isSettable ? hasCards : !applePaySelected || applePay.canPayNow);

  function clientSideValidation() {
    const lacksCode = selectedCard?.cvvRequired && !cardSecurityCode;
    if (lacksCode) dispatch(addCardError(t('payments.container.clientSideValidation')));
    return !lacksCode;
  }

  function handleContinuePressed() {
    if (!clientSideValidation()) return;
    const cardParams = { token, cardSecurityCode };
    confirmAction({ cardParams, isNewCard: false, isPayingWithApplePay });
  }

  const confirmButton = (
    <TLButton
      buttonV2
      semiRounded
      accessibilityLabel="confirmButton"
      testID="confirmPaymentButton"
      I18nId={`payments.container.${isPaying ? 'submitPayment' : 'confirm'}`}
      style={atoms.mt3}
      disabled={shouldButtonBeDisabled || !canConfirm}
      onPress={handleContinuePressed}
    />
  );

  const newCardTab = (
    <NewCardTab
      buttonTitle={t(`payments.container.${isPaying ? 'submitPayment' : 'addPaymentMethod'}`)}
      showFailureModal={showFailureModal}
      onConfirm={(cardParams) =>
        confirmAction({ cardParams, isNewCard: true, isPayingWithApplePay: false })
      }
    />
  );

  const methodsTab = (
    <>
      <SavedMethods
        choice={choice}
        firstToken={paymentMethod === 'CREDIT_CARD' ? methodId : null}
        takesBankAccounts={takesBankAccounts}
        offersApplePay={applePay.isUsable || isApplePayOrder}
      />
      {isApplePayOrder && applePaySelected && !applePay.isPossible && (
        <TLText I18nId="payments.container.issueText" style={[atoms.f6, atoms.mt3]} />
      )}
      {isBlocked && selectedCard && <BlockedCardNotice card={selectedCard} />}
      {bankAccountId && <BankAccountDisclaimer accountId={bankAccountId} />}
      {showsButton && confirmButton}
    </>
  );

  return (
    <View>
      {hasTabs && (
        <SegmentedControl>
          <Tab
            leftTab
            I18nId="payments.container.paymentMethodsTab"
            selected={!isOnNewCardTab}
            onPress={() => dispatch(toSavedMethods())}
          />
          <Tab
            I18nId="payments.container.newCardTabNew"
            selected={isOnNewCardTab}
            onPress={() => dispatch(toNewCard())}
          />
        </SegmentedControl>
      )}
      <View style={body}>
        {showsForm ? newCardTab : methodsTab}
        {applePay.isSettable && <ApplePaySetUpButton />}
      </View>
    </View>
  );
}

const body = [atoms.ph3, clearOfBar(atomSizes.pb4)];
