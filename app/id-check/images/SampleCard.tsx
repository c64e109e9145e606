/*
 * Draws a made-up identity card as SVG from plain data: a coloured band with the title, an
 * optional portrait and a list of printed lines. Coordinates are units of a 320 by 200 view box,
 * and the drawing fills its parent, so the parent sets the size.
 */
import { Circle, G, Path, Rect, Svg, Text } from 'react-native-svg';
import { fontNames } from '../../ui/theme/fontNames';
import { palette } from '../../ui/theme/theme';

/**
 * Width over height, 1.6, the same as the view box. A parent with another ratio would leave empty
 * margins around the card.
 */
export const CARD_RATIO = 320 / 200;

/**
 * `x` and `y` are where the value's baseline starts; the caption stands 15 units higher. A ring
 * starts 6 units to the left and reaches from 27 above the baseline to 8 below: at 116, 124 it
 * begins at 110 and spans 97 to 132.
 */
export interface Printed {
  caption?: string;
  value: string;
  x: number;
  y: number;
  /** Width of the ring round what the form asks for. */
  ringed?: number;
}

interface Props {
  title: string;
  band: string;
  paper: string;
  hasPortrait?: boolean;
  /**
   * Values serve as React keys, so no two lines of one card may have the same value.
   */
  printed: Printed[];
}

const regular = fontNames.italianPlateNo2_Regular;
const bold = fontNames.italianPlateNo2_Bold;

/** A card that resembles no real one, but shows where its numbers stand. */
export const SampleCard = ({ title, band, paper, hasPortrait, printed }: Props) => (
  <Svg width="100%" height="100%" viewBox="0 0 320 200">
    <Rect width={320} height={200} rx={12} fill={paper} />
    <Path d="M0 12A12 12 0 0 1 12 0h296a12 12 0 0 1 12 12v26H0z" fill={band} />
    <Text x={16} y={24} fontFamily={bold} fontSize={13} fill={palette.white}>
      {title}
    </Text>
    <Text x={16} y={189} fontFamily={regular} fontSize={9} fill={palette.darkGray}>
      SAMPLE
    </Text>
    {hasPortrait && (
      <G>
        <Rect x={16} y={54} width={80} height={104} rx={6} fill={palette.white} />
        <Circle cx={56} cy={94} r={19} fill={palette.midGray} />
        <Path d="M24 158a32 36 0 0 1 64 0z" fill={palette.midGray} />
      </G>
    )}
    {printed.map(({ caption, value, x, y, ringed }) => (
      <G key={value}>
        {ringed && (
          <Rect
            x={x - 6}
            y={y - 27}
            width={ringed}
            height={35}
            rx={7}
            fill={palette.white}
            stroke={palette.accessory5}
            strokeWidth={2}
          />
        )}
        <Text x={x} y={y - 15} fontFamily={regular} fontSize={9}>
          {caption}
        </Text>
        <Text x={x} y={y} fontFamily={bold} fontSize={13}>
          {value}
        </Text>
      </G>
    ))}
  </Svg>
);
