import { Path, Svg } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';

interface Props {
  width: number;
  height: number;
  d: string;
  /** Whether `d` tells shapes, not lines. */
  isFilled?: boolean;
}

/** A grey drawing on its own, without a box. */
export const GreyIcon = ({ width, height, d, isFilled }: Props) => (
  <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
    {isFilled ? (
      <Path d={d} fill={palette.darkGray} fillRule="evenodd" />
    ) : (
      <Path
        d={d}
        fill="none"
        stroke={palette.darkGray}
        strokeWidth="2"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    )}
  </Svg>
);
