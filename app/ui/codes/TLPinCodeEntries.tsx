import { useEffect, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { AlertText } from '../text/AlertText';
import { TLText } from '../text/TLText';
import { borderSides, each } from '../theme/Atom';
import { atoms } from '../theme/theme';
import { CodeDot } from './CodeDot';
import { CodeField } from './CodeField';
import { Pulsing } from './Pulsing';
import { useCodeFocus } from './useCodeFocus';

interface Props {
  value: string;
  codeLength?: number;
  cellWidth?: number;
  cellHeight?: number;
  cellSpacing?: number;
  onTextChange?: (text: string) => void;
  onPinEntryComplete?: (text: string) => void;
  /** The delete key, where there is nothing to delete. */
  onBackspace?: () => void;
  restrictToNumbers?: boolean;
  /** Dots in place of the characters. */
  masked?: boolean;
  /** The current cell pulses. */
  animated?: boolean;
  isCodeValid?: boolean;
  errorMessage?: string | null;
  cellStyle?: StyleProp<ViewStyle>;
  cellStyleError?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  errorMessageStyle?: StyleProp<TextStyle>;
  /** Also whenever the screen comes to the front again. */
  autoFocus?: boolean;
  testID?: string;
  accessibilityLabel?: string;
}

/** A code in boxes, typed with the phone's keyboard. */
export function TLPinCodeEntries({
  value,
  codeLength = 4,
  cellWidth = 48,
  cellHeight = 48,
  cellSpacing = 4,
  onTextChange,
  onPinEntryComplete,
  onBackspace,
  restrictToNumbers = false,
  masked = false,
  animated = true,
  isCodeValid = true,
  errorMessage,
  cellStyle,
  cellStyleError,
  containerStyle,
  errorMessageStyle,
  autoFocus = false,
  testID,
  accessibilityLabel = 'PIN code input',
}: Props) {
  const field = useCodeFocus(autoFocus);
  const [isTyping, setIsTyping] = useState(false);
  const isScreenInFront = useIsFocused();
  useEffect(() => {
    if (!isScreenInFront) field.current?.blur();
  }, [field, isScreenInFront]);

  function change(typed: string) {
    const text = restrictToNumbers ? typed.replace(/\D/g, '') : typed;
    onTextChange?.(text);
    if (text.length === codeLength) onPinEntryComplete?.(text);
  }

  const cell = {
    width: cellWidth,
    height: cellHeight,
    marginLeft: cellSpacing / 2,
    marginRight: cellSpacing / 2,
  };
  return (
    <View>
      <View style={[atoms.flx_row, atoms.w_100, { height: cellHeight }, containerStyle]}>
        {Array.from({ length: codeLength }, (_, place) => {
          const isFilled = place < value.length;
          const isCurrent = place === value.length && isTyping;
          return (
            <Pulsing
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
              key={place}
              aria-hidden
              isRunning={isCurrent && animated}
              style={[
                atoms.aic,
                atoms.jcc,
                atoms.br3,
                cell,
                isFilled || isCurrent ? active : inactive,
                !isCodeValid && cellStyleError,
                cellStyle,
              ]}
            >
              {isFilled && masked ? (
                <CodeDot />
              ) : (
                <TLText style={[character, isFilled ? [atoms.black, atoms.b] : atoms.gray80]}>
                  {value[place]}
                </TLText>
              )}
            </Pulsing>
          );
        })}
        <CodeField
          ref={field}
          accessibilityLabel={accessibilityLabel}
          testID={testID}
          autoFocus={autoFocus}
          caretHidden
          secureTextEntry={masked}
          maxLength={codeLength}
          spellCheck={false}
          selection={{ start: value.length, end: value.length }}
          style={atoms.tc}
          value={value}
          onChangeText={change}
          onFocus={() => setIsTyping(true)}
          onBlur={() => setIsTyping(false)}
          onKeyPress={({ nativeEvent }) => {
            if (nativeEvent.key === 'Backspace' && !value) onBackspace?.();
          }}
        />
      </View>
      {!isCodeValid && (
        <AlertText style={[atoms.mt3, atoms.f6, atoms.accessory5, errorMessageStyle]}>
          {errorMessage}
        </AlertText>
      )}
    </View>
  );
}

const active = [atoms.ba, atoms.b__black];
const inactive = [each(borderSides, 0.5), atoms.b__gray80];
const character = { fontSize: 24 };
