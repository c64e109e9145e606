import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TipBox } from './TipBox';

interface Props {
  title?: string;
  body?: string;
  /** Beside the texts: a cross, a button. */
  children?: ReactNode;
  childrenLeft?: boolean;
  onPress?: () => void;
  /** The pointer stands above the bubble, not below it. */
  triangleTop?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the bubble. */
  containerStyle?: StyleProp<ViewStyle>;
  triangleStyle?: StyleProp<ViewStyle>;
  /** Of the strip that holds the pointer above the bubble. */
  triangleContainerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  bodyTextStyle?: StyleProp<TextStyle>;
}

/** A black bubble that points at something near its right edge. */
export function TooltipBubble({
  title,
  body,
  children,
  childrenLeft = false,
  onPress,
  triangleTop = true,
  accessibilityLabel = 'Tooltip',
  style,
  containerStyle,
  triangleStyle,
  triangleContainerStyle,
  titleTextStyle,
  bodyTextStyle,
}: Props) {
  const side = children ? (
    <View style={[{ flex: 0.2 }, !childrenLeft && atoms.aife]}>{children}</View>
  ) : null;
  return (
    <TipBox accessibilityLabel={accessibilityLabel} style={style} onPress={onPress}>
      {triangleTop && (
        <View style={[strip, triangleContainerStyle]}>
          <View style={[pointer, { top: 0 }, triangleStyle]} />
        </View>
      )}
      <View
        style={[atoms.flx_row, atoms.asfe, atoms.bg_black, atoms.br2, atoms.pa3, containerStyle]}
      >
        {childrenLeft && side}
        <View style={side ? { flex: 0.8 } : atoms.flx_i}>
          {title ? (
            <TLText style={[atoms.f6, atoms.b, atoms.white, titleTextStyle]}>{title}</TLText>
          ) : null}
          {body ? <TLText style={[atoms.f6, atoms.white, bodyTextStyle]}>{body}</TLText> : null}
        </View>
        {!childrenLeft && side}
      </View>
      {!triangleTop && (
        <View style={strip}>
          <View style={[pointer, { bottom: 5 }, triangleStyle]} />
        </View>
      )}
    </TipBox>
  );
}

const strip = { height: 10 };
/** A square on its corner. The bubble covers the half that lies over it. */
const pointer = [
  atoms.absolute,
  atoms.bg_black,
  atoms.br2,
  { right: 40, width: 20, height: 20, transform: [{ rotate: '45deg' }] },
];
