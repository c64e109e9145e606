/*
 * Lays out a row with a title that takes the free width and an optional close button on either
 * side of it. Pressing the button calls onClose, which the caller must pass; the row keeps no
 * state and closes nothing by itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { inOneLine } from '../../platform/inOneLine';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';

export interface SheetHeaderProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  showCloseButton?: boolean;
  closeButtonPosition?: 'left' | 'right';
  /** Only beside a close button on the left. */
  iconRight?: ReactNode;
}

/** What a bottom sheet has at its top unless it brings a header of its own. */
export function SheetHeader({
  title,
  titleStyle,
  showCloseButton = false,
  closeButtonPosition = 'right',
  iconRight,
  onClose,
}: SheetHeaderProps & { onClose: () => void }) {
  // The default 'right' gives the end of the row to the button and drops iconRight, even while the
  // button is hidden. With 'left' the end holds iconRight.
  const isCloseOnRight = closeButtonPosition === 'right';
  const closeButton = showCloseButton && (
    <TLCloseButton relative type="thicker" color={palette.black} onPress={onClose} />
  );
  return (
    <View style={[atoms.flx_i, atoms.flx_row, atoms.aic, atoms.jcsb, atoms.ph3]}>
      {!isCloseOnRight && closeButton}
      <TLText
        {...inOneLine}
        accessibilityRole={title ? 'header' : undefined}
        style={[atoms.flx_i, atoms.f4, atoms.b, titleStyle]}
      >
        {title}
      </TLText>
      {isCloseOnRight ? closeButton : iconRight}
    </View>
  );
}
