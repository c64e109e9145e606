import { View } from 'react-native';
import { Line, Svg } from 'react-native-svg';
import { atoms, palette } from '../../ui/theme/theme';

/** One drawing: the kit's dotted line has a view for each dot, too many between a thousand rows. */
export const DottedRule = () => (
  <View style={[atoms.mh3, { height: 1 }]}>
    <Svg width="100%" height={1}>
      <Line x1={0} y1={0.5} x2="100%" y2={0.5} stroke={palette.black} strokeDasharray="1 2" />
    </Svg>
  </View>
);
