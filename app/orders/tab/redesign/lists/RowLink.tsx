import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';

interface Props {
  /** A screen reader then reads the row in pieces: in one piece it would hide the button. */
  hasButton?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A row that opens an order wherever it is pressed. */
export const RowLink = ({ hasButton = false, onPress, children }: Props) => (
  <TouchableOpacity accessibilityRole="link" accessible={!hasButton} onPress={onPress}>
    {children}
  </TouchableOpacity>
);
