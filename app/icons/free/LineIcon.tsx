import { Path } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import { BoxedIcon } from '../BoxedIcon';
import type { IconProps } from '../IconProps';

interface Props extends IconProps {
  d: string;
  weight?: number;
}

/** An icon drawn in lines with round ends, on a square of 24. */
export const LineIcon = ({ d, weight = 2, color = palette.black, size, style, testID }: Props) => (
  <BoxedIcon size={size} style={style} testID={testID}>
    <Path
      d={d}
      fill="none"
      stroke={color}
      strokeWidth={weight}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </BoxedIcon>
);
