import { type StyleProp, type TextStyle, TouchableOpacity } from 'react-native';
import { atoms } from '../theme/theme';
import { TLText, type TLTextProps } from './TLText';

interface Props
  extends Pick<
    TLTextProps,
    'I18nId' | 'interpolationValues' | 'children' | 'testID' | 'accessibilityLabel' | 'disabled'
  > {
  onPress?: () => void;
  /** Inside a `TLText`, as part of its sentence. */
  nested?: boolean;
  /** Above its neighbours. */
  elevated?: boolean;
  style?: StyleProp<TextStyle>;
}

export function TLBlueLink({
  I18nId,
  interpolationValues,
  children,
  nested = false,
  elevated = false,
  style,
  ...pressable
}: Props) {
  const text = {
    I18nId,
    interpolationValues,
    children,
    style: [atoms.secondary, atoms.b, atoms.f6, style],
  };
  if (nested) {
    // A text in the browser takes presses even when it is disabled.
    const onPress = pressable.disabled ? undefined : pressable.onPress;
    const link = { ...pressable, ...text, onPress };
    return <TLText accessibilityRole="link" suppressHighlighting {...link} />;
  }
  return (
    <TouchableOpacity accessibilityRole="link" style={elevated && raised} {...pressable}>
      <TLText {...text} />
    </TouchableOpacity>
  );
}

const raised = { zIndex: 1 };
