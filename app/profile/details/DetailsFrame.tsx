import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

interface Props {
  title: string;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a row of the details stands in. */
export function DetailsFrame({ title, onPress, ...rest }: Props) {
  const Frame = onPress ? TouchableOpacity : View;
  return (
    <Frame
      testID={`profileRow:${title}`}
      {...(onPress && { accessibilityRole: 'button', onPress })}
      {...rest}
    />
  );
}
