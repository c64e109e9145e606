import { View } from 'react-native';
import { Path, Svg, type SvgProps } from 'react-native-svg';
import { palette } from '../../ui/theme/theme';
import type { IconProps } from '../IconProps';

type Props = IconProps & Omit<SvgProps, keyof IconProps>;

/** What it does not use itself goes to the drawing. */
export const MedalIcon = ({
  size = 24,
  color = palette.black,
  style,
  testID,
  ...drawing
}: Props) => (
  <View style={[{ width: size, height: size }, style]} testID={testID}>
    <Svg width="100%" height="100%" viewBox="0 0 24 24" fill="none" {...drawing}>
      <Path
        d="M12 16a7.5 7.5 0 1 1 5.3-2.2A7.5 7.5 0 0 1 12 16M8 8.5a4 4 0 1 0 4-4 4 4 0 0 0-4 4M6.26 21.88l.96-5.75a9 9 0 0 0 9.56 0l.96 5.75a.75.75 0 0 1-1.14.75L12 19.7l-4.6 2.94a.75.75 0 0 1-1.14-.75"
        fill={color}
        fillRule="evenodd"
      />
    </Svg>
  </View>
);
