/*
 * Builds the parcel from filled faces first, then one outline over them, so shared edges are
 * stroked once. The flaps come last and cover part of that outline. Both flaps and both sides meet
 * at 75,69 and mirror each other about x = 75, so moving a corner means moving its partner and the
 * matching point of the outline.
 */
import { Circle, Ellipse, Path, Svg } from 'react-native-svg';
import { palette } from '../../../ui/theme/theme';

/**
 * Shared by every drawing of the parcel, which takes no props.
 */
const { black, white, primary, primaryDark, secondary, accessory2, accessory3, gray80 } = palette;

/** An open parcel with nothing in it. */
export const NoOrdersIllustration = () => (
  <Svg width={150} height={120} viewBox="0 0 150 120" fill="none">
    <Ellipse cx={75} cy={62} rx={68} ry={50} fill={accessory3} />
    <Ellipse cx={75} cy={109} rx={46} ry={4} fill={gray80} />
    <Path d="M75 44L39 56l36 13 36-13z" fill={primaryDark} />
    <Path d="M39 56l36 13v39L39 94z" fill={primary} />
    <Path d="M111 56L75 69v39l36-14z" fill={white} />
    <Path
      d="M39 56l36-12 36 12v38l-36 14-36-14zM39 56l36 13 36-13M75 69v39"
      stroke={black}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Path
      d="M39 56L26 69l36 13 13-13zM111 56l13 13-36 13-13-13z"
      fill={white}
      stroke={black}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Path
      d="M68.500 16a6.500 6.500 0 1 1 9 6c-2 .8-2.500 2-2.500 4"
      stroke={secondary}
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Circle cx={75} cy={41} r={2.5} fill={secondary} />
    <Circle cx={112} cy={34} r={3} fill={accessory2} />
    <Circle cx={36} cy={36} r={3} fill={primaryDark} />
  </Svg>
);
