import { View } from 'react-native';
import { atoms } from '../theme/theme';
import { TLText, type TLTextProps } from './TLText';

/** The line under an input field. */
export const TLSmallHintText = ({ style, ...rest }: TLTextProps) => (
  <View>
    <TLText style={[atoms.darkGray, atoms.f7, atoms.mt2, style]} {...rest} />
  </View>
);
