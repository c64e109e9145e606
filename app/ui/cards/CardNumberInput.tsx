import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MAX_NUMBER_LENGTH } from '../../base/constants/limits';
import { t } from '../../i18n/translator';
import { TLValidatedInput, type TLValidatedInputProps } from '../inputs/TLValidatedInput';
import { useTextScale } from '../inputs/useTextScale';
import { atomSizes } from '../theme/theme';

/** How wide a digit is, at most, for its height. */
const DIGIT = 0.65;

/** A card's number stays in one line: its letters get no larger than the field has room for. */
export function CardNumberInput({ style, fontSize, ...input }: TLValidatedInputProps) {
  const textScale = useTextScale();
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const usual = (StyleSheet.flatten(fontSize)?.fontSize ?? atomSizes.f4) * textScale;
  const fitting = room / (DIGIT * (input.value?.length || 1));
  return (
    <TLValidatedInput
      {...input}
      accessibilityLabel="cardNumber"
      placeholder={t('cards.cardForm.cardNumber')}
      keyboardType="numeric"
      maxLength={MAX_NUMBER_LENGTH}
      multiline
      allowFontScaling={false}
      fontSize={{ fontSize: Math.min(usual, fitting) }}
      // A field for several lines begins at its top: this is where other fields have their text.
      style={[
        { lineHeight: 0.8 * atomSizes.h2 * textScale, paddingTop: 0.3 * atomSizes.h2 * textScale },
        style,
      ]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    />
  );
}
