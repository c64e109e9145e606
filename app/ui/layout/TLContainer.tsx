import { View, type ViewProps } from 'react-native';
import { atoms } from '../theme/theme';

/**
 * `style` is taken out of `rest`, which would otherwise replace the padding.
 */
export const TLContainer = ({ style, ...rest }: ViewProps) => (
  <View style={[atoms.pa4, style]} {...rest} />
);
