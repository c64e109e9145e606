/*
 * Fills the screen with a white page that holds a close button and, after it, the children. The
 * same content goes into a keyboard-aware scroll view or a plain view, and the outer view keeps
 * both clear of the device's insets.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { device } from '../../platform/device';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { TLKeyboardAwareScrollView } from '../inputs/TLKeyboardAwareScrollView';
import { atoms } from '../theme/theme';

interface Props {
  /**
   * The page doesn't close itself; the button only calls this.
   */
  onClose?: () => void;
  scroll?: boolean;
  children?: ReactNode;
}

/** A white page with a close button. */
export function TLModalContainer({ onClose, scroll = true, children }: Props) {
  const { top, bottom } = device.insets;
  const content = (
    <>
      <TLCloseButton onPress={onClose} />
      {children}
    </>
  );
  return (
    <View style={[atoms.absolute_fill, atoms.bg_white, { paddingTop: top, paddingBottom: bottom }]}>
      {scroll ? (
        <TLKeyboardAwareScrollView extraScrollHeight={20} contentContainerStyle={page}>
          {content}
        </TLKeyboardAwareScrollView>
      ) : (
        <View style={atoms.flx_i}>{content}</View>
      )}
    </View>
  );
}

/**
 * For the scrolling page only. The sizes are read once, when the module loads, so a later change
 * of the window does not reach them.
 */
const page = { minWidth: device.width, minHeight: device.height, paddingTop: 80 };
