import type { Ref } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { isTest } from '../../base/buildSwitches';
import { VERIFICATION_CODE_LENGTH } from '../../base/constants/limits';
import { useFlash } from '../animation/useFlash';
import { TLText, type TLTextProps } from '../text/TLText';
import { atoms } from '../theme/theme';
import { CodeField } from './CodeField';

/** What is not named here goes to the text of each cell. */
interface Props extends Omit<TLTextProps, 'style' | 'ref'> {
  value?: string | null;
  codeLength?: number;
  /** Gets the whole code with every change. Whether it is complete is for the caller to say. */
  handleChange?: (code: string) => void;
  isSmall?: boolean;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
}

/** A code in underlined cells; the next one blinks. */
export function TLCodeInput({
  value,
  codeLength = VERIFICATION_CODE_LENGTH,
  handleChange,
  isSmall = false,
  autoFocus,
  style,
  testID = '',
  ref,
  ...rest
}: Props) {
  const flash = useFlash();
  const code = value ?? '';
  const [cellSize, textStyle] = isSmall
    ? [atoms.h2, [atoms.w1, atoms.f3]]
    : [atoms.h3, [atoms.w2, atoms.f2]];
  return (
    <View style={[atoms.flx_row, atoms.mv2, style]}>
      {Array.from({ length: codeLength }, (_, place) => {
        const isBlack = place < code.length || (place === code.length && flash);
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
            key={place}
            aria-hidden
            style={[
              atoms.bb,
              atoms.mh1,
              atoms.jcc,
              cellSize,
              isBlack ? atoms.b__black : atoms.b__darkGray,
            ]}
          >
            <TLText {...rest} style={[atoms.tc, textStyle]}>
              {code[place]}
            </TLText>
          </View>
        );
      })}
      <CodeField
        ref={ref}
        accessibilityLabel="code input"
        testID={testID}
        autoFocus={autoFocus}
        maxLength={codeLength}
        isVisible={isTest}
        value={code}
        onChangeText={handleChange}
      />
    </View>
  );
}
