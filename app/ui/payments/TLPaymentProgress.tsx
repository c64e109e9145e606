import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { palette } from '../theme/theme';
import { digits, type Figure, ordinals, payment } from './paymentFigures';

const sm = { side: 40, radius: 15, thickness: 4 };
const xs = { side: 32, radius: 11, thickness: 4 };
const badges = {
  xl: { side: 128, radius: 51, thickness: 16 },
  lg: { side: 64, radius: 27, thickness: 6 },
  md: { side: 48, radius: 19, thickness: 4 },
  sm,
  xs,
  // With a tick in place of the number, for the last instalment only.
  'sm-checked': sm,
  'xs-checked': xs,
};

interface Props {
  size?: keyof typeof badges;
  /** The instalment's number, 1 to 4; 0 before the first. */
  index?: number;
  style?: StyleProp<ViewStyle>;
}

/** One of an order's four instalments: its number in a ring that fills by quarters. */
export function TLPaymentProgress({ size = 'xl', index = 0, style }: Props) {
  const badge = badges[size];
  const digit = digits[index];
  const ordinal = ordinals[index];
  const isChecked = size.endsWith('-checked');
  if (!badge || !digit || !ordinal || (isChecked && index !== 4)) return null;

  const { side, radius, thickness } = badge;
  const centre = side / 2;
  const room = radius - thickness / 2;
  const isFull = index === 4;
  return (
    <Svg width={side} height={side} viewBox={`0 0 ${side} ${side}`} fill="none" style={style}>
      <Circle cx={centre} cy={centre} r={centre - 0.5} fill={white} stroke={black} />
      <Circle
        cx={centre}
        cy={centre}
        r={radius}
        stroke={isFull ? secondary : accessory3}
        strokeWidth={thickness}
      />
      {index > 0 && !isFull && (
        <Path
          d={arc(centre, radius, index)}
          stroke={secondary}
          strokeWidth={thickness}
          strokeLinecap="round"
        />
      )}
      {isChecked ? (
        <Path
          d={`M${centre - room * 0.45} ${centre}l${room * 0.3} ${room * 0.32} ${room * 0.6}-${room * 0.65}`}
          stroke={black}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ) : size === 'xl' ? (
        <>
          <Path {...place(ordinal, centre, centre - 9, 0.85)} fill={black} />
          <Path {...place(payment, centre, centre + 18)} fill={black} />
        </>
      ) : (
        <Path {...place(digit, centre, centre, room / 24)} fill={black} />
      )}
    </Svg>
  );
}

const { white, black, secondary, accessory3 } = palette;

/** Over one to three quarters of the ring, clockwise from the top. */
function arc(centre: number, radius: number, quarters: number) {
  const angle = (quarters * Math.PI) / 2;
  const x = centre + radius * Math.sin(angle);
  const y = centre - radius * Math.cos(angle);
  return `M${centre} ${centre - radius}A${radius} ${radius} 0 ${quarters > 2 ? 1 : 0} 1 ${x} ${y}`;
}

const place = ({ d, width, height }: Figure, x: number, y: number, scale = 1) => ({
  d,
  transform: `translate(${x - (width / 2) * scale} ${y - (height / 2) * scale}) scale(${scale})`,
});
