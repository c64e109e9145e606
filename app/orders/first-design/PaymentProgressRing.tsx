/*
 * Draws a ring of four arcs in the given size, with the children centred on top of it. `colourOf`
 * compares the number of each arc with `progress`, and a missing `progress` counts as 0, so that
 * all four stay grey.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { atoms, palette } from '../../ui/theme/theme';

interface Props {
  /** The instalment that is due now: above 4 when all are paid. */
  progress?: number | null;
  height: number;
  width: number;
  hideBackgroundRing?: boolean;
  /** In the middle of the ring. */
  children?: ReactNode;
}

/** An order's four instalments as arcs, clockwise from the top. */
export function PaymentProgressRing({
  progress,
  height,
  width,
  hideBackgroundRing = false,
  children,
}: Props) {
  // The path is the upper left quarter. Turned by 90 degrees it becomes the first arc, at the
  // upper right, and 360 degrees bring the fourth back to the upper left.
  return (
    <View style={[atoms.aic, atoms.jcc, { height, width }]}>
      <Svg viewBox="0 -30 512 572" height={height} width={width} style={StyleSheet.absoluteFill}>
        {!hideBackgroundRing &&
          [280, 225].map((radius) => (
            <Circle
              key={radius}
              cx={255}
              cy={255}
              r={radius}
              fill={palette.white}
              stroke={palette.lightGray}
              strokeWidth={3}
            />
          ))}
        {[1, 2, 3, 4].map((instalment) => (
          <Path
            key={instalment}
            d="M3.469,236 C11.124,110.532,111.532,10.123,237,2.469"
            transform={`rotate(${90 * instalment} 255 255)`}
            fill="none"
            stroke={colourOf(instalment, progress ?? 0)}
            strokeWidth={20}
            strokeLinecap="round"
          />
        ))}
      </Svg>
      <View style={inner}>{children}</View>
    </View>
  );
}

/** Clear of the arcs. */
const inner = [atoms.aic, { maxWidth: '72%' as const }];

/**
 * With progress 3, arcs 1 and 2 are primary, 3 is secondary and 4 is grey; with 5 no arc equals it
 * and all are primary.
 */
function colourOf(instalment: number, progress: number) {
  if (progress === instalment) return palette.secondary;
  return progress > instalment ? palette.primary : palette.midGray;
}
