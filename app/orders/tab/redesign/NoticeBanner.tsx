import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { TLCloseButton } from '../../../ui/iconButtons/TLCloseButton';
import { AlertText } from '../../../ui/text/AlertText';
import { rounded } from '../../../ui/theme/rounded';
import { atoms, palette } from '../../../ui/theme/theme';

interface Props {
  children: ReactNode;
  color?: string;
  /** Of the frame; `top` says where on the screen it lies. */
  style?: StyleProp<ViewStyle>;
  visible?: boolean;
  /** Under the message. */
  buttonLeft?: ReactNode;
  buttonRight?: ReactNode;
  onClose?: () => void;
  /** As soon as it is touched. Without it touches reach what lies beneath. */
  onPress?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A message that lies over the screen, from edge to edge. */
export function NoticeBanner({
  children,
  color = palette.supportPress,
  style,
  visible = true,
  buttonLeft,
  buttonRight,
  onClose,
  onPress,
  onLayout,
}: Props) {
  if (!visible) return null;
  return (
    <View pointerEvents="box-none" style={[frame, style]} onLayout={onLayout}>
      <View
        pointerEvents={onPress ? 'auto' : 'box-none'}
        onStartShouldSetResponder={() => Boolean(onPress)}
        onResponderGrant={onPress}
        style={[atoms.pa3, rounded(15), { backgroundColor: color }]}
      >
        <View pointerEvents="none" style={onClose && atoms.mr4}>
          <AlertText style={[atoms.f6, atoms.white, atoms.tl]}>{children}</AlertText>
        </View>
        {(buttonLeft || buttonRight) && (
          <View pointerEvents="box-none" style={[atoms.flx_row, atoms.jcsb, atoms.mt2]}>
            <View>{buttonLeft}</View>
            <View>{buttonRight}</View>
          </View>
        )}
        {onClose && <TLCloseButton small color={palette.white} onPress={onClose} />}
      </View>
    </View>
  );
}

const frame = [atoms.absolute, atoms.left_0, atoms.right_0, atoms.ph2, { zIndex: 1 }];
