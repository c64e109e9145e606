import { Children, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RefreshIcon } from '../../icons/IconIndex';
import { TLButton } from '../buttons/TLButton';
import { Turning } from '../loading/Turning';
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
  const isText = Children.toArray(children).every((child) => typeof child !== 'object');
  return (
    <TLButton disabled={isLoading} {...button}>
      {isText ? <TLText>{children}</TLText> : children}
      <Turning isRunning={isLoading} style={atoms.ml2}>
        <RefreshIcon />
      </Turning>
    </TLButton>
  );
}
