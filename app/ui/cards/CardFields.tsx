import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { CARD_BRAND_NAMES } from '../../base/constants/enumerations';
import { MAX_NUMBER_LENGTH } from '../../base/constants/limits';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import type { TLInputHandle } from '../inputs/TLInput';
import { atoms } from '../theme/theme';
import { BrandOrScan } from './BrandOrScan';
import { CardFieldPosition, CardInput } from './CardInput';
import { CardNumberInput } from './CardNumberInput';
import { securityCodeLengthOf } from './cardFieldChecks';
import {
  brandOfCard,
  type CardField,
  type CardFormEvent,
  type CardFormState,
} from './cardFormState';
import { cardSVGIcons } from './cardSVGIcons';
import { monthAndYearOf, normaliseExpiryText } from './normaliseExpiryText';
import { useCardScan } from './useCardScan';

interface Props {
  form: CardFormState;
  tell: (event: CardFormEvent) => void;
  editable: readonly CardField[];
  firstFocus?: CardField;
  /** Read-only, but not grey. */
  isNumberLocked: boolean;
  showsName: boolean;
  showsBrandInFront: boolean;
  highlightsFocus: boolean;
  dismissesKeyboard: boolean;
}

const EXPIRY_LENGTH = 'MM/YY'.length;

const rationale = {
  title: 'Camera required',
  message: 'Camera access is required to scan your card.',
  buttonPositive: 'Ok',
};

/** The box of the kit's card form. */
export function CardFields({ form, tell, editable, firstFocus, ...shape }: Props) {
  const inputs = useRef<Partial<Record<CardField, TLInputHandle | null>>>({});
  const focus = (field?: CardField) => field && inputs.current[field]?.focus();
  const begin = useEffectEvent(() => void focus(firstFocus));
  useEffect(() => begin(), []);

  const handleScanCard = useCardScan(rationale, (card) => {
    if (!card.cardNumber && editable.includes('cardNumber'))
      throw new Error('Card number is empty');
    tell({ type: 'scanned', card });
  });

  const moveOn: Record<CardField, (text: string) => unknown> = {
    cardNumber: (text) => text.length === MAX_NUMBER_LENGTH && focus('cardHolderName'),
    cardHolderName: () => {},
    cardValidDate: (text) =>
      text.length === EXPIRY_LENGTH &&
      monthAndYearOf(normaliseExpiryText(text)) &&
      focus('cardSecurityCode'),
    cardSecurityCode: (text) =>
      shape.dismissesKeyboard &&
      text.length === securityCodeLengthOf(form.brand) &&
      dismissKeyboard(),
  };

  const bind = (field: CardField) => ({
    ref(input: TLInputHandle | null) {
      inputs.current[field] = input;
    },
    accessibilityLabel: field,
    editable: editable.includes(field) && !(field === 'cardNumber' && shape.isNumberLocked),
    isGrey: !editable.includes(field),
    highlightsFocus: shape.highlightsFocus,
    onChangeText(text: string) {
      tell({ type: 'typed', field, text });
      moveOn[field](text);
    },
    onFocus: () => tell({ type: 'focused', field }),
    onBlur: () => tell({ type: 'blurred', editable }),
  });

  const Mark = form.brand ? cardSVGIcons(codeOf(form.brand)) : undefined;
  return (
    <>
      <CardInput
        {...bind('cardNumber')}
        Input={CardNumberInput}
        position={CardFieldPosition.Top}
        value={form.shownNumber}
        before={
          shape.showsBrandInFront && (
            <View style={Mark && atoms.mr3}>
              <BrandOrScan Mark={Mark} fadesAtStart />
            </View>
          )
        }
        after={
          !shape.showsBrandInFront && (
            <BrandOrScan Mark={Mark} onScan={handleScanCard} fadesAtStart />
          )
        }
      />
      {shape.showsName && (
        <CardInput
          {...bind('cardHolderName')}
          position={CardFieldPosition.Middle}
          placeholder={t('cards.cardForm.cardHolderName')}
          value={form.values.cardHolderName ?? ''}
          returnKeyType="next"
          onSubmitEditing={() => focus('cardValidDate')}
        />
      )}
      <View style={atoms.flx_row}>
        <View style={atoms.flx_i}>
          <CardInput
            {...bind('cardValidDate')}
            position={CardFieldPosition.BottomLeft}
            placeholder={`${t('sharedComponents.validatedDateInput.mm')}/${t('sharedComponents.validatedDateInput.yy')}`}
            value={form.shownExpiry}
            keyboardType="numeric"
            maxLength={EXPIRY_LENGTH}
          />
        </View>
        <View style={atoms.flx_i}>
          <CardInput
            {...bind('cardSecurityCode')}
            position={CardFieldPosition.BottomRight}
            placeholder={t('cards.cardForm.cardSecurityCode')}
            value={form.values.cardSecurityCode ?? ''}
            keyboardType="numeric"
            maxLength={securityCodeLengthOf(brandOfCard(form.values))}
            secureTextEntry
          />
        </View>
      </View>
    </>
  );
}

const codeOf = (brand: string) =>
  Object.keys(CARD_BRAND_NAMES).find((code) => CARD_BRAND_NAMES[code] === brand);
