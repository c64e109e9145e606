/*
 * Draws a decorative card on a round background, with a badge whose mark depends on `kind`. It is
 * hidden from screen readers, so the screen around it has to put the outcome into words. On a
 * thick phone only the height shrinks; the view box keeps the proportions.
 */
import { View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { isThickPhone } from '../../base/platformHelpers';
import { atoms, palette } from '../../ui/theme/theme';

/**
 * Paths in view box units, placed for the badge centred on 184, 150. The tick runs from 170, 150
 * through 180, 160 to 199, 139; the clock's hands meet in the centre.
 */
const marks = { success: 'M170 150l10 10 19-21', pending: 'M184 134v16l11 7' };

/** An identity card with a tick, or with a clock while it is being looked at. */
export const IdPicture = ({ kind }: { kind: keyof typeof marks }) => (
  <View aria-hidden style={[atoms.asc, atoms.mv4]}>
    <Svg width={240} height={isThickPhone ? 130 : 210} viewBox="0 0 240 210">
      <Circle cx={120} cy={105} r={100} fill={palette.primary} />
      <Rect
        x={40}
        y={52}
        width={156}
        height={100}
        rx={12}
        fill={palette.white}
        stroke={palette.black}
        strokeWidth={3}
      />
      <Circle cx={80} cy={90} r={14} fill={palette.midGray} />
      <Path d="M57 132a23 23 0 0 1 46 0z" fill={palette.midGray} />
      <Path
        d="M120 82h56M120 100h56M120 118h28"
        stroke={palette.midGray}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Circle cx={184} cy={150} r={30} fill={palette.black} />
      <Path
        d={marks[kind]}
        fill="none"
        stroke={palette.white}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  </View>
);
