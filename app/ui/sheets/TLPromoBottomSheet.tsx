/*
 * Slides a promotional panel up on mount and down on closing, with a blur that follows the same
 * animated value. The cross and the backdrop only set isClosing; the effect reacts by running the
 * slide to 0, and its end leaves the route. Unlike TLBottomSheet this one has no drag, no handle
 * and no callback for its owner.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { TolVenarIcon } from '../../icons/IconIndex';
import { Blur } from '../../platform/Blur';
import { device } from '../../platform/device';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { TLText } from '../text/TLText';
import { hasNativeDriver } from '../theme/nativeDriver';
import { atoms, palette } from '../theme/theme';
import { Backdrop } from './Backdrop';
import { tallest } from './tallest';

interface Props {
  title?: string;
  text?: string;
  /** Of the part with title and text; the children stand on white. */
  color?: string;
  showCloseButton?: boolean;
  children?: ReactNode;
}

/** A sheet over the blurred screen beneath; it is all there is on its route. */
export function TLPromoBottomSheet({
  title,
  text,
  color = palette.secondary,
  showCloseButton = false,
  children,
}: Props) {
  const navigation = useNavigation();
  const [isClosing, setIsClosing] = useState(false);
  // Until it is measured it waits below the screen.
  const [height, setHeight] = useState(device.height);
  // 0 is closed and 1 is open, for the panel's place as well as for the blur's opacity.
  const position = useAnimatedValue(0);
  // Setting true a second time changes no state, so further presses neither restart the slide nor
  // leave another route.
  const close = () => setIsClosing(true);

  // Runs once to open and again when isClosing turns true. A close during the opening starts from
  // where the panel is: pressed after 150 ms, it goes from 0.5 back to 0 in a full 300 ms.
  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: isClosing ? 0 : 1,
      duration: 300,
      easing: isClosing ? undefined : Easing.linear,
      useNativeDriver: hasNativeDriver,
    });
    slide.start(({ finished }) => {
      // Both conditions are needed: the opening slide also finishes, and a stopped slide also
      // calls back, with finished false.
      if (finished && isClosing) navigation.goBack();
    });
    // Ends the opening slide before the closing one starts, and any slide still running when the
    // component unmounts.
    return () => slide.stop();
  }, [position, isClosing, navigation]);

  // With a measured height of 400, position 0 gives 400, 0.5 gives 200 and 1 gives 0.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <View style={atoms.absolute_fill}>
      <Backdrop onPress={close}>
        <Blur opacity={position} />
      </Backdrop>
      <Animated.View
        style={[
          panel,
          { maxHeight: tallest(), backgroundColor: color, transform: [{ translateY }] },
        ]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <View style={atoms.pa3}>
          <View style={[atoms.flx_row, atoms.aic]}>
            <TolVenarIcon style={logo} />
            <TLText
              semibold
              accessibilityRole={title ? 'header' : undefined}
              style={[atoms.flx_i, atoms.f5, atoms.mh2]}
            >
              {title}
            </TLText>
            {showCloseButton && (
              <TLCloseButton relative type="thicker" color={palette.black} onPress={close} />
            )}
          </View>
          <TLText style={[atoms.f5, atoms.lh_f4, atoms.mt2]}>{text}</TLText>
        </View>
        <View style={[atoms.bg_white, { flexShrink: 1 }]}>{children}</View>
      </Animated.View>
    </View>
  );
}

const logo = { width: 32, height: 28 };
/**
 * The hidden overflow clips the children's white background and the coloured part to the rounded
 * corners.
 */
const panel = [
  atoms.absolute,
  atoms.bottom_0,
  atoms.left_0,
  atoms.right_0,
  atoms.of_hidden,
  { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
];
