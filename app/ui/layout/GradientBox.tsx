import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

/** In fractions of the box: 0, 0 is its top left corner. May lie outside. */
export interface Point {
  x: number;
  y: number;
}

interface Props {
  colors: readonly string[];
  /** Where each colour stands between start and end, 0 to 1; evenly spread without it. */
  locations?: readonly number[];
  start?: Point;
  end?: Point;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A box filled from one colour to the next, from `start` to `end` and flat beyond them. */
export function GradientBox({
  colors,
  locations,
  start = top,
  end = bottom,
  style,
  children,
}: Props) {
  const id = useId();
  return (
    <View style={style}>
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
        <Defs>
          <LinearGradient
            id={id}
            gradientUnits="userSpaceOnUse"
            x1={percent(start.x)}
            y1={percent(start.y)}
            x2={percent(end.x)}
            y2={percent(end.y)}
          >
            {colors.map((color, index) => (
              <Stop
                // biome-ignore lint/suspicious/noArrayIndexKey: colours may repeat and have no state
                key={index}
                offset={locations?.[index] ?? index / (colors.length - 1)}
                {...stopOf(color)}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
}

/** Phones ignore the opacity that a stop's colour carries. */
function stopOf(color: string) {
  const [, channels, alpha] = /^rgba\((.+),\s*([\d.]+)\)$/.exec(color) ?? [];
  return channels ? { stopColor: `rgb(${channels})`, stopOpacity: alpha } : { stopColor: color };
}

const top = { x: 0.5, y: 0 };
const bottom = { x: 0.5, y: 1 };
const percent = (fraction: number) => `${100 * fraction}%`;
