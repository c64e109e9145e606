import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { TLText } from '../text/TLText';
import { each, marginSides } from '../theme/Atom';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';

interface Props {
  text?: string;
  onPress?: (text: string) => void;
  /** Side of the square in which the key stands. */
  radius?: number;
  /** Keeps its place. */
  hidden?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function TLNumericKeypadKey({
  text = '',
  onPress,
  radius = 0,
  hidden = false,
  containerStyle,
  textStyle,
}: Props) {
  const margin = radius / 10;
  const size = radius - 2 * margin;
  return (
    <Pressable
      accessibilityRole="button"
      aria-hidden={hidden}
      disabled={hidden}
      onPress={() => onPress?.(text)}
      style={({ pressed }) => [
        atoms.ba,
        atoms.b__midGray,
        atoms.aic,
        atoms.jcc,
        rounded(size / 2),
        { width: size, height: size },
        each(marginSides, margin),
        pressed ? atoms.bg_primary : atoms.bg_white,
        hidden && { opacity: 0 },
        containerStyle,
      ]}
    >
      {({ pressed }) => (
        <TLText
          allowFontScaling={false} // a key is as large as the screen allows
          style={[atoms.f1, atoms.b, pressed ? atoms.black : atoms.midGray, textStyle]}
        >
          {text}
        </TLText>
      )}
    </Pressable>
  );
}
