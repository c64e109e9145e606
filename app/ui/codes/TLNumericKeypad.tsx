import { useEffect, useReducer, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLatest } from '../../base/useLatest';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import { TLGradientSeparator } from '../layout/TLGradientSeparator';
import { atomSizes, atoms } from '../theme/theme';
import { CodeDot } from './CodeDot';
import { TLNumericKeypadKey } from './TLNumericKeypadKey';

interface Props {
  value?: string;
  maxLength: number;
  /** Gets the value after each press, changed or not. */
  onValueChange?: (value: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Keys of its own in place of the phone's keyboard. */
export function TLNumericKeypad({ value = '', maxLength, onValueChange, containerStyle }: Props) {
  const [keySize, setKeySize] = useState(0);
  useEffect(dismissKeyboard, []);

  const deleteText = t('sharedComponents.numericKeypad.delete');
  const now = useLatest(value);
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);
  function change(next: string) {
    now.current = next;
    drawAgain(); // the owner may keep the old value
    onValueChange?.(next);
  }
  const type = (digit: string) =>
    change(now.current.length < maxLength ? now.current + digit : now.current);
  return (
    <View style={[atoms.flx_grow, containerStyle]}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={t('sharedComponents.numericKeypad.entered', {
          entered: value.length,
          all: maxLength,
        })}
        accessibilityLiveRegion="polite"
        style={[atoms.flx_row, atoms.jcc, { columnGap: 16 }]}
      >
        {Array.from({ length: maxLength }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          <CodeDot key={place} testID="numericValue" isFilled={place < value.length} />
        ))}
      </View>
      <TLGradientSeparator />
      <View
        style={[atoms.flx_i, atoms.jcc, !keySize && { opacity: 0 }]}
        onLayout={({ nativeEvent: { layout } }) =>
          setKeySize(Math.min(layout.width / 3, layout.height / 4))
        }
      >
        {['123', '456', '789'].map((row) => (
          <View key={row} style={line}>
            {[...row].map((digit) => (
              <TLNumericKeypadKey key={digit} text={digit} radius={keySize} onPress={type} />
            ))}
          </View>
        ))}
        <View style={line}>
          <TLNumericKeypadKey hidden radius={keySize} />
          <TLNumericKeypadKey text="0" radius={keySize} onPress={type} />
          <TLNumericKeypadKey
            text={deleteText}
            textStyle={{ fontSize: fittingSize(deleteText, keySize) }}
            radius={keySize}
            onPress={() => change(now.current.slice(0, -1))}
          />
        </View>
      </View>
    </View>
  );
}

const line = [atoms.flx_row, atoms.jcc];

/** The largest in which a word stays inside a key; its letters are about two thirds as wide as high. */
const fittingSize = (word: string, keySize: number) =>
  Math.min(atomSizes.f5, (0.75 * keySize) / (0.67 * word.length));
