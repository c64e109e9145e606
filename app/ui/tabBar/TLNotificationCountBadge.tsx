import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TLText } from '../text/TLText';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';

interface Props {
  count: number;
  /** Diameter. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** A plain dot. */
  hideCount?: boolean;
}

/** A count on a red dot: over a classic tab, or beside a row's icon. */
export function TLNotificationCountBadge({ count, size = 16, style, hideCount = false }: Props) {
  if (count === 0) return null;
  return (
    <View
      style={[
        atoms.bg_accessory5,
        atoms.b__white,
        atoms.ba,
        atoms.aic,
        atoms.jcc,
        rounded(size / 2),
        { position: 'absolute', width: size, height: size },
        style,
      ]}
    >
      <TLText style={[atoms.white, atoms.f8, atoms.tc]}>{hideCount ? '' : count}</TLText>
    </View>
  );
}
