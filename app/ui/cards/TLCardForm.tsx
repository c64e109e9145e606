import { type ReactNode, useEffect, useReducer } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../i18n/translator';
import { TLButton } from '../buttons/TLButton';
import { useKeyboardStatus } from '../inputs/useKeyboardStatus';
import { TLLoadingLogo } from '../screens/TLLoadingLogo';
import { TLErrorText } from '../text/TLErrorText';
import { atoms } from '../theme/theme';
import { AddressItem } from './AddressItem';
import { CardFields } from './CardFields';
import {
  type CardFormValues,
  cardFields,
  changeCardForm,
  firstError,
  startCardForm,
} from './cardFormState';

interface Props {
  /** A new card or a saved one. It is read once. */
  initialCard?: CardFormValues | null;
  /** Only when every editable field passes. */
  onSubmit: (values: CardFormValues) => void;
  /** What the fields hold, at the start and after each change. */
  onChange?: (values: CardFormValues) => void;
  buttonTitle: string;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonWrapperStyle?: StyleProp<ViewStyle>;
  buttonV2?: boolean;
  /** The number takes no focus at the start. */
  isLoading?: boolean;
  hideFormWhenLoading?: boolean;
  cardNumberEditable?: boolean;
  cardNameEditable?: boolean;
  cardExpiryEditable?: boolean;
  cardCvvEditable?: boolean;
  showCardHolderName?: boolean;
  /** No scan is offered then. */
  showCardTypeInFront?: boolean;
  highlightBorderWhenFocus?: boolean;
  /** When the security code is complete. */
  dismissKeyboard?: boolean;
  /** Makes the number read-only. */
  disableAutofocus?: boolean;
  scroll?: boolean;
  showBillingAddress?: boolean;
  /** No field takes the focus, and the button stands under what scrolls. */
  isRegisterAddCardV2?: boolean;
  /** Under the error text. */
  children?: ReactNode;
}

/** A card's fields in one box, and the button that hands them over. It writes nothing to the store. */
export function TLCardForm({
  initialCard,
  onSubmit,
  onChange,
  buttonTitle,
  buttonStyle,
  buttonWrapperStyle,
  buttonV2,
  isLoading = false,
  hideFormWhenLoading = false,
  cardNumberEditable = true,
  cardNameEditable = true,
  cardExpiryEditable = true,
  cardCvvEditable = true,
  showCardHolderName = true,
  showCardTypeInFront = false,
  highlightBorderWhenFocus = false,
  dismissKeyboard = true,
  disableAutofocus = false,
  scroll = false,
  showBillingAddress = false,
  isRegisterAddCardV2 = false,
  children,
}: Props) {
  const [form, tell] = useReducer(changeCardForm, initialCard ?? {}, startCardForm);
  const isKeyboardShown = useKeyboardStatus();
  useEffect(() => void onChange?.(form.values), [onChange, form.values]);

  const isEditable = {
    cardNumber: cardNumberEditable,
    cardHolderName: cardNameEditable,
    cardValidDate: cardExpiryEditable,
    cardSecurityCode: cardCvvEditable,
  };
  const editable = cardFields.filter((field) => isEditable[field]);
  const startsWithoutFocus =
    isRegisterAddCardV2 || (cardNumberEditable && (isLoading || disableAutofocus));
  const isHidden = hideFormWhenLoading && isLoading;

  const button = { semiRounded: true, buttonV2, style: buttonStyle };
  const submitArea = (
    <View
      style={[
        atoms.mt3,
        !isRegisterAddCardV2 && atoms.flx_grow,
        !isKeyboardShown && atoms.jcfe,
        buttonWrapperStyle,
      ]}
    >
      {isHidden ? (
        <TLButton
          {...button}
          loading
          shimmerOnTop
          suffix={<TLLoadingLogo width={22} height={22} style={atoms.ml2} />}
        >
          {t('POS.card.inStore.bottomSheetCvv.buttonLoading')}
        </TLButton>
      ) : (
        <TLButton
          {...button}
          accessibilityLabel="confirm"
          testID="submitCardBtn"
          disabled={firstError(form, editable) !== undefined}
          onPress={() => onSubmit(form.values)}
        >
          {buttonTitle}
        </TLButton>
      )}
    </View>
  );

  return (
    <>
      <ScrollView
        accessibilityLabel="cardForm"
        scrollEnabled={scroll}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={atoms.flx_grow}
      >
        <View style={isHidden && unseen}>
          <CardFields
            form={form}
            tell={tell}
            editable={editable}
            firstFocus={startsWithoutFocus ? undefined : editable[0]}
            isNumberLocked={disableAutofocus}
            showsName={showCardHolderName}
            showsBrandInFront={showCardTypeInFront}
            highlightsFocus={highlightBorderWhenFocus}
            dismissesKeyboard={dismissKeyboard}
          />
        </View>
        {form.error !== undefined && (
          <TLErrorText accessibilityLabel="Error message" style={atoms.mt2}>
            {form.error}
          </TLErrorText>
        )}
        {children}
        {showBillingAddress && <AddressItem />}
        {!isRegisterAddCardV2 && submitArea}
      </ScrollView>
      {isRegisterAddCardV2 && submitArea}
    </>
  );
}

const unseen = { opacity: 0 };
