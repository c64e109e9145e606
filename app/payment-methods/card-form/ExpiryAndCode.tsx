/*
 * Draws the month, year and security code of a card as three controlled inputs. They keep no text
 * here: a keystroke goes out through onChange with just the changed field, which the parent has to
 * merge into its card, and the new value comes back through `card`. A full field passes the focus
 * on, from month to year to code, and a full code closes the keyboard.
 */
import { type Ref, useRef } from 'react';
import { View } from 'react-native';
import { MAX_EXPIRY_LENGTH } from '../../base/constants/limits';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import type { TLInputHandle } from '../../ui/inputs/TLInput';
import { TLValidatedInput } from '../../ui/inputs/TLValidatedInput';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { NewCard } from '../store/records';

interface Props {
  card: NewCard;
  /**
   * Limits the input and also tells when the code is complete, so it has to fit the card's brand.
   */
  codeLength: number;
  onChange: (change: NewCard) => void;
  /** Of the month. */
  ref?: Ref<TLInputHandle>;
}

export function ExpiryAndCode({ card, codeLength, onChange, ref }: Props) {
  const year = useRef<TLInputHandle>(null);
  const code = useRef<TLInputHandle>(null);

  function changeMonth(text: string) {
    // "13" to "19" are no months. Returning without onChange leaves the value as it was, so the
    // field stays at "1".
    if (/^1[3-9]/.test(text)) return;
    // No month of two digits begins with 2 to 9, so a lone "5" becomes "05" and counts as two
    // characters below. "0" and "1" wait for their second digit.
    const cardExpiryMonth = text.replace(/^[2-9]$/, '0$&');
    onChange({ cardExpiryMonth });
    if (cardExpiryMonth.length === MAX_EXPIRY_LENGTH) year.current?.focus();
  }

  function changeYear(cardExpiryYear: string) {
    onChange({ cardExpiryYear });
    if (cardExpiryYear.length === MAX_EXPIRY_LENGTH) code.current?.focus();
  }

  function changeCode(cardSecurityCode: string) {
    onChange({ cardSecurityCode });
    // There is no next field, so the keyboard goes instead.
    if (cardSecurityCode.length === codeLength) dismissKeyboard();
  }

  return (
    <View style={[atoms.flx_row, atoms.aife]}>
      <TLValidatedInput
        ref={ref}
        accessibilityLabel="cardExpiryMonth"
        placeholder={t('sharedComponents.validatedDateInput.mm')}
        value={card.cardExpiryMonth ?? ''}
        keyboardType="numeric"
        maxLength={MAX_EXPIRY_LENGTH}
        containerStyle={atoms.flx_i}
        onChangeText={changeMonth}
      />
      <TLText style={[atoms.f2, atoms.darkGray, atoms.mh2, atoms.mb1]}>/</TLText>
      <TLValidatedInput
        ref={year}
        accessibilityLabel="cardExpiryYear"
        placeholder={t('sharedComponents.validatedDateInput.yy')}
        value={card.cardExpiryYear ?? ''}
        keyboardType="numeric"
        maxLength={MAX_EXPIRY_LENGTH}
        containerStyle={atoms.flx_i}
        onChangeText={changeYear}
      />
      <TLValidatedInput
        ref={code}
        accessibilityLabel="cardSecurityCode"
        placeholder={t('cards.cardForm.cardSecurityCode')}
        value={card.cardSecurityCode ?? ''}
        keyboardType="numeric"
        maxLength={codeLength}
        secureTextEntry
        containerStyle={[atoms.flx_2, atoms.ml4]}
        onChangeText={changeCode}
      />
    </View>
  );
}
