import { View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { atoms, palette } from '../../ui/theme/theme';

/** A paper plane on a disc. */
export const FlyerLogo = () => (
  <View aria-hidden style={atoms.mb3}>
    <Svg width={88} height={88} viewBox="0 0 88 88">
      <Circle cx={44} cy={44} r={44} fill={palette.accessory4} />
      <Path d="M17 43l51-20-13 42-14-11z" fill={palette.white} />
      <Path d="M68 23L35 51l2 14 7-9z" fill={palette.primaryDark} />
    </Svg>
  </View>
);
