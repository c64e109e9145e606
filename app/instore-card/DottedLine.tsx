import type { StyleProp, ViewStyle } from 'react-native';
import { TLDottedLine } from '../ui/layout/TLDottedLine';
import { palette } from '../ui/theme/theme';

interface Props {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The fine line of the card's screens. */
export const DottedLine = ({ color = palette.black, style }: Props) => (
  <TLDottedLine dotColor={color} dotDimensions={dot} spacing={2} style={style} />
);

const dot = { width: 1, height: 1 };
