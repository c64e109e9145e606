/*
 * Slides a panel down from the top while `show` is true, and back up when it turns false or the
 * time of `autoClose` is over. The panel stays mounted throughout, so it is measured while out of
 * sight and hidden from screen readers when it has left.
 */
import { type ReactNode, useState } from 'react';
import { Animated } from 'react-native';
import { device } from '../../platform/device';
import { useSlide } from '../animation/useSlide';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { atoms, palette } from '../theme/theme';

interface Props {
  show?: boolean;
  /** Slides out after `duration` without telling anyone: `show` stays as it is. */
  autoClose?: boolean;
  /** In milliseconds. */
  duration?: number;
  onClosePress?: () => void;
  children?: ReactNode;
}

/** A large panel that drops from the top edge of its parent. */
export function TLSuperToast({
  show = false,
  autoClose = false,
  duration,
  onClosePress,
  children,
}: Props) {
  // Zero means not measured yet: the panel is then transparent, since a shift of 0 would leave it
  // in full view.
  const [height, setHeight] = useState(0);
  // Needed because after an automatic exit `show` is still true.
  const [hasLeft, setHasLeft] = useState(false);
  // Resets the flag during render, so that the next showing isn't hidden from screen readers. The
  // check on `hasLeft` keeps this from looping.
  if (hasLeft && !show) setHasLeft(false);
  const position = useSlide(show, {
    stay: autoClose ? duration || 6000 : undefined,
    onEnd: () => setHasLeft(true),
  });
  // A panel 100 high moves from -100 to 0. The measured height includes the padding for the top
  // inset.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  return (
    <Animated.View
      aria-hidden={!show || hasLeft}
      style={[
        panel,
        { paddingTop: device.insets.top, opacity: height ? 1 : 0, transform: [{ translateY }] },
      ]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {onClosePress && (
        <TLCloseButton
          relative
          type="thicker"
          color={palette.black}
          style={[atoms.asfe, atoms.mr2]}
          onPress={onClosePress}
        />
      )}
      {children}
    </Animated.View>
  );
}

const panel = [
  atoms.absolute,
  atoms.top_0,
  atoms.left_0,
  atoms.right_0,
  atoms.bg_primary,
  {
    zIndex: 1000,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
  },
];
