/*
 * Draws a count as two discs, one centred in the other, and draws nothing for a count of 0. The
 * caller's `style` comes last on the outer disc, so it can move the badge.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isIOS } from '../../base/platformHelpers';
import { TLText } from '../text/TLText';
import { rounded } from '../theme/rounded';
import { atomSizes, atoms } from '../theme/theme';

interface Props {
  count: number;
  /** Diameter. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A count on a dot with a white rim, near the top of a redesigned tab. */
export function TLNotificationBadge({ count, size = isIOS ? 18 : 16, style }: Props) {
  if (count === 0) return null;
  // The rim does not follow `size`: by default 2 points of white show all round, (22 - 18) / 2 or
  // (20 - 16) / 2.
  const rim = isIOS ? 22 : 20;
  const disc = (side: number) => ({ ...rounded(side / 2), width: side, height: side });
  return (
    <View
      style={[
        atoms.bg_white,
        atoms.aic,
        atoms.jcc,
        disc(rim),
        { position: 'absolute', top: (isIOS ? 1.1 : 0.8) * atomSizes.mt1 },
        style,
      ]}
    >
      <View style={[atoms.bg_accessory5, atoms.aic, atoms.jcc, disc(size)]}>
        <TLText style={[atoms.white, atoms.f8, atoms.tc]}>{count}</TLText>
      </View>
    </View>
  );
}
