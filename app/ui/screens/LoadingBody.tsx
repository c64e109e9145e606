import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TLActivityIndicator } from '../loading/TLActivityIndicator';
import { atoms } from '../theme/theme';

/** A spinner in the middle of the room that is left. */
export const LoadingBody = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[atoms.flx_i, atoms.aic, atoms.jcc, style]}>
    <TLActivityIndicator />
    <View accessibilityLabel="loading" />
  </View>
);
