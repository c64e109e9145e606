import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

interface Props {
  /** Without it the box takes no press, only what lies in it. */
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Not a button for screen readers and keyboards: they would miss those inside. */
export const TipBox = ({ onPress, ...box }: Props) =>
  onPress ? (
    <TouchableOpacity accessible={false} focusable={false} onPress={onPress} {...box} />
  ) : (
    <View {...box} />
  );
