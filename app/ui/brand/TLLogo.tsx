import { type StyleProp, View, type ViewStyle } from 'react-native';
import { G, Path, Svg } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { ratioBox } from '../theme/ratioBox';
import { palette } from '../theme/theme';
import { brandMark } from './brandMark';
import { dunshaleMark, tolvenarMark } from './wordMarks';

interface Props {
  color?: string;
  /** Give a width or a height; the other follows. */
  style?: StyleProp<ViewStyle>;
}

/** The word mark of the brand in the consumer's country. */
export function TLLogo({ color = palette.black, style }: Props) {
  const isDunshale = useSelector(getCountryCode) === 'GB';
  const { name, width, height, lettering } = isDunshale ? dunshaleMark : tolvenarMark;
  const scale = height / 218;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={name}
      style={ratioBox(width / height, [{ maxWidth: 300 }, style])}
    >
      <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`} fill="none">
        <Path d={lettering} fill={color} />
        <G transform={`translate(${width - 247 * scale}) scale(${scale})`}>
          <Path d={brandMark} fill={color} />
        </G>
      </Svg>
    </View>
  );
}
