/*
 * Draws a button with its children followed by a refresh icon. One flag, owned by the caller, both
 * disables the button and turns the icon; a press does not set it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RefreshIcon } from '../../icons/IconIndex';
import { TLButton } from '../buttons/TLButton';
import { Turning } from '../loading/Turning';
import { isPlainText } from '../text/isPlainText';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';

interface Props {
  children?: ReactNode;
  /** Turns the icon and keeps the button from being pressed. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
  onPress?: () => void;
}

/** A button that refreshes something. */
export function TLActivityButton({ children, isLoading = false, ...button }: Props) {
  // React Native needs bare strings inside a text component, so plain text is wrapped and other
  // children stay as they are.
  return (
    <TLButton disabled={isLoading} {...button}>
      {isPlainText(children) ? <TLText>{children}</TLText> : children}
      <Turning isRunning={isLoading} style={atoms.ml2}>
        <RefreshIcon />
      </Turning>
    </TLButton>
  );
}
