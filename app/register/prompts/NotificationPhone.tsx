/*
 * Draws a phone with react-native-svg in a fixed space of 230 by 290 units, which the view box
 * scales to the parent. Later shapes cover earlier ones, so the order from body to screen to card
 * matters. The card runs from 1 to 229, wider than the 150 of the body, and leaves room for its
 * outline at both edges. SVG text doesn't wrap: brand and message must each fit on one line.
 */
import { G, Path, Rect, Svg, Text } from 'react-native-svg';
import { brandMark } from '../../ui/brand/brandMark';
import { fontNames } from '../../ui/theme/fontNames';
import { atoms, palette } from '../../ui/theme/theme';

const bold = fontNames.italianPlateNo2_Bold;
const regular = fontNames.italianPlateNo2_Regular;

/** A locked phone that shows a notification, as high as its box. */
export const NotificationPhone = ({ brand, message }: { brand: string; message: string }) => (
  <Svg width="100%" height="100%" viewBox="0 0 230 290" style={atoms.absolute}>
    <Rect x={40} width={150} height={290} rx={24} />
    <Rect x={47} y={7} width={136} height={276} rx={18} fill={palette.lightGray} />
    <Rect x={95} y={14} width={40} height={9} rx={4.5} />
    <Text x={115} y={76} fontFamily={regular} fontSize={30} textAnchor="middle">
      10:24
    </Text>
    <Rect
      x={1}
      y={104}
      width={228}
      height={54}
      rx={12}
      fill={palette.white}
      stroke={palette.black}
    />
    <Rect x={11} y={116} width={30} height={30} rx={7} fill={palette.primary} />
    <G transform="translate(17 123) scale(0.073)">
      <Path d={brandMark} />
    </G>
    <Text x={49} y={127} fontFamily={bold} fontSize={11}>
      {brand}
    </Text>
    <Text x={49} y={142} fontFamily={regular} fontSize={10}>
      {message}
    </Text>
  </Svg>
);
