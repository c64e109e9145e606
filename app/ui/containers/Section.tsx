import { cloneElement, type ReactElement, type ReactNode, useState } from 'react';
import {
  Animated,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { ChevronIconThinDown } from '../../icons/IconIndex';
import { useAnimatedTo } from '../animation/useAnimatedTo';
import { TLSeparator } from '../layout/TLSeparator';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';

export interface SectionProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** An icon; it gets its size here. */
  icon?: ReactElement<{ size?: number }>;
  hidden?: boolean;
  /** Set by the accordion. */
  expanded?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A heading that folds its body open and shut. */
export function Section({ hidden = false, ...section }: SectionProps) {
  return hidden ? null : <ShownSection {...section} />;
}

function ShownSection({
  title,
  titleStyle,
  icon,
  expanded = false,
  onPress,
  style,
  children,
}: SectionProps) {
  const open = useAnimatedTo(expanded ? 1 : 0, 200, 0);
  const [height, setHeight] = useState(0);
  const turn = open.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <View style={style}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={expanded}
        style={[atoms.flx_row, atoms.aic, atoms.pv3]}
        onPress={onPress}
      >
        {icon && <View style={atoms.mr2}>{cloneElement(icon, { size: 16 })}</View>}
        <TLText style={[atoms.flx_i, atoms.f5, atoms.fw6, titleStyle]}>{title}</TLText>
        <Animated.View style={{ transform: [{ rotate: turn }] }}>
          <ChevronIconThinDown size={16} />
        </Animated.View>
      </TouchableOpacity>
      <Animated.View
        aria-hidden={!expanded}
        style={[atoms.of_hidden, { height: Animated.multiply(open, height) }]}
      >
        <View
          style={body}
          onLayout={({ nativeEvent }) =>
            setHeight((most) => Math.max(most, nativeEvent.layout.height))
          }
        >
          {children}
        </View>
      </Animated.View>
      <TLSeparator color={palette.offBlack} />
    </View>
  );
}

/** Free of the folded box: it keeps its full height, which tells how far to open. */
const body = [atoms.absolute, atoms.top_0, atoms.left_0, atoms.right_0];
