import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { MAX_NUMBER_LENGTH } from '../base/constants/limits';
import { useNavigation } from '../base/navigation/useNavigation';
import { t } from '../i18n/translator';
import { defaultError, fieldErrors } from '../services/errorHelpers';
import { BrandOrScan } from '../ui/cards/BrandOrScan';
import { CardNumberInput } from '../ui/cards/CardNumberInput';
import {
  formatCardNumber,
  securityCodeLengthOf,
  toBaseCardNumber,
} from '../ui/cards/paymentCardFormat';
import { useCardScan } from '../ui/cards/useCardScan';
import type { TLInputHandle } from '../ui/inputs/TLInput';
import { TLValidatedInput } from '../ui/inputs/TLValidatedInput';
import { cardBrandImages } from '../ui/payments/cardBrandImages';
import { TLErrorText } from '../ui/text/TLErrorText';
import { atoms } from '../ui/theme/theme';
import { BillingAddressLine } from './card-form/BillingAddressLine';
import { ExpiryAndCode } from './card-form/ExpiryAndCode';
import { useCardBrand } from './card-form/useCardBrand';
import {
  addCardError,
  cardClientSideValidation,
  newCardDetailsChanged,
  resetCardErrors,
} from './store/actions';
import type { NewCard } from './store/records';
import { getError, getNewCard } from './store/selectors';

interface Props {
  /** The number takes no focus at the start. */
  isLoading?: boolean;
  /** The owner shows what went wrong. */
  showFailureModal?: boolean;
}

const ownFields = { cardNumber: 'cardNumber', cardHolderName: 'cardHolderName' };

/** Edits the store's new card, which its owner submits. `TLCardForm` keeps the card to itself. */
export function PaymentCardForm({ isLoading = false, showFailureModal = false }: Props) {
  const navigation = useNavigation();
  // Read afresh in the handlers: moving the focus on blurs a field before the form is drawn again.
  const { dispatch, getState } = useStore<StoreState>();
  const card = useSelector(getNewCard);
  const error = useSelector(getError);
  const { brand, isDetected } = useCardBrand(card.cardNumber);
  const name = useRef<TLInputHandle>(null);
  const month = useRef<TLInputHandle>(null);

  const store = (change: NewCard) =>
    dispatch(newCardDetailsChanged({ ...getNewCard(getState()), ...change }));

  const handleScanCard = useCardScan(
    {
      title: t('cards.cardForm.handleScanCard.title'),
      message: t('cards.cardForm.handleScanCard.message'),
      buttonPositive: t('cards.cardForm.handleScanCard.button'),
    },
    (scanned) => {
      if (!scanned.cardNumber) throw new Error(t('cards.cardForm.readCard.error'));
      store({ ...scanned, usedOCR: true });
    },
  );

  function changeNumber(text: string) {
    dispatch(resetCardErrors());
    store({ cardNumber: toBaseCardNumber(text) });
    if (text.length === MAX_NUMBER_LENGTH) name.current?.focus();
  }

  function checkNumber() {
    const newCard = getNewCard(getState());
    if (newCard.cardNumber && navigation.isFocused())
      dispatch(cardClientSideValidation(newCard, true));
  }

  function changeName(cardHolderName: string) {
    dispatch(
      /\d{3}$/.test(cardHolderName)
        ? addCardError(t('cards.cardForm.nameDidChange.error'), 'cardHolderName')
        : resetCardErrors(),
    );
    store({ cardHolderName });
  }

  const errors = error ? fieldErrors(ownFields, String(error.key), error.message) : {};
  return (
    <ScrollView
      accessibilityLabel="cardForm"
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
    >
      <CardNumberInput
        value={formatCardNumber(card.cardNumber, brand)}
        error={errors.cardNumber}
        autoFocus={!isLoading}
        onChangeText={changeNumber}
        onBlur={checkNumber}
      >
        <BrandOrScan
          Mark={isDetected ? cardBrandImages(brand) : undefined}
          onScan={handleScanCard}
        />
      </CardNumberInput>
      <TLValidatedInput
        ref={name}
        accessibilityLabel="cardHolderName"
        placeholder={t('cards.cardForm.cardHolderName')}
        value={card.cardHolderName ?? ''}
        error={errors.cardHolderName}
        returnKeyType="next"
        onChangeText={changeName}
        onSubmitEditing={() => month.current?.focus()}
      />
      <ExpiryAndCode
        ref={month}
        card={card}
        codeLength={securityCodeLengthOf(brand)}
        onChange={store}
      />
      <BillingAddressLine />
      {!showFailureModal && (
        <TLErrorText style={atoms.mt3}>{errors[defaultError] ?? ' '}</TLErrorText>
      )}
    </ScrollView>
  );
}
