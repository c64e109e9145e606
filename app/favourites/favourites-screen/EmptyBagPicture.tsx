import { Circle, Ellipse, G, Path, Svg } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';

const heart =
  'M0 9C-5 5.2-10 1.6-10-3.2A5.3 5.3 0 0 1 0-5.7a5.3 5.3 0 0 1 10 2.5C10 1.6 5 5.2 0 9z';

/** A shopping bag with an empty heart on it, and others that float by. */
export const EmptyBagPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 220 180">
    <Circle cx={110} cy={90} r={82} fill={palette.accessory3} />
    <Ellipse cx={112} cy={163} rx={64} ry={6} fill={palette.blackTransparent10} />
    <G stroke={palette.black} strokeWidth={2.5} strokeLinejoin="round" strokeLinecap="round">
      <Path d="M140 60h14l10 98-18 4z" fill={palette.primaryDark} />
      <Path d="M68 60h74l6 102H60z" fill={palette.primary} />
      <Path d="M87 76V50a18 18 0 0 1 36 0v26" fill="none" />
      <Path
        d={heart}
        transform="translate(105 118) scale(2.1)"
        strokeWidth={1.2}
        fill={palette.white}
      />
    </G>
    <Path d={heart} transform="translate(176 44) rotate(16) scale(1.6)" fill={palette.accessory5} />
    <Path d={heart} transform="translate(38 70) rotate(-18) scale(1.1)" fill={palette.accessory2} />
    <Path d={heart} transform="translate(196 96) rotate(10) scale(0.7)" fill={palette.secondary} />
  </Svg>
);
