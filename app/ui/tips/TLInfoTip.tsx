/*
 * Stacks a text bubble and a triangle in one column, with the triangle first or last depending on
 * `trianglePointUp`. The whole column lies in a `TipBox`, so with `onPress` a press on the bubble
 * counts, and without it only the inner button reacts. The component keeps no state and doesn't
 * hide itself after a press.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TLButton } from '../buttons/TLButton';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';
import { TipBox } from './TipBox';
import { TooltipTriangle } from './TooltipTriangle';

/** Of the pointer: the tip is this much higher than its bubble. */
export const TRIANGLE_HEIGHT = 11;

interface Props {
  title?: string;
  body?: string;
  /** After the body. */
  children?: ReactNode;
  showButton?: boolean;
  buttonText?: string;
  buttonOnPress?: () => void;
  onPress?: () => void;
  /** The pointer stands above the bubble, not below it. */
  trianglePointUp?: boolean;
  /**
   * Colours the pointer alone. The bubble has its own background, so a change here usually needs a
   * matching `containerBodyStyle`.
   */
  triangleColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the bubble. */
  containerBodyStyle?: StyleProp<ViewStyle>;
  triangleStyle?: StyleProp<ViewStyle>;
}

/** A bubble that points at something above or below it. */
export function TLInfoTip({
  title,
  body,
  children,
  showButton = false,
  buttonText,
  buttonOnPress,
  onPress,
  trianglePointUp = false,
  triangleColor = palette.secondary,
  containerStyle,
  containerBodyStyle,
  triangleStyle,
}: Props) {
  // The triangle is absolute and takes no room, so the strip around it needs a fixed height to
  // keep bubble and pointer from overlapping.
  const pointer = (
    <View style={{ height: TRIANGLE_HEIGHT }}>
      <TooltipTriangle
        pointUp={trianglePointUp}
        height={TRIANGLE_HEIGHT}
        color={triangleColor}
        style={[atoms.absolute, atoms.asc, triangleStyle]}
      />
    </View>
  );
  return (
    <TipBox onPress={onPress} style={[atoms.asc, atoms.w_90, containerStyle]}>
      {trianglePointUp && pointer}
      <View style={[atoms.bg_secondary, atoms.br3, atoms.pa3, containerBodyStyle]}>
        {title ? <TLText style={[atoms.f5, atoms.b, atoms.white]}>{title}</TLText> : null}
        {body ? <TLText style={[atoms.f6, atoms.white]}>{body}</TLText> : null}
        {children}
        {showButton && (
          <TLButton type="transparent" style={atoms.mt3} onPress={buttonOnPress}>
            {buttonText}
          </TLButton>
        )}
      </View>
      {!trianglePointUp && pointer}
    </TipBox>
  );
}
