import { View } from 'react-native';
import { TLActivityIndicator } from '../../ui/loading/TLActivityIndicator';
import { atoms } from '../../ui/theme/theme';

/** Shows while the app finds out where the consumer belongs. */
export const AppLoadScreen = () => (
  <View style={[atoms.flx_i, atoms.jcc, atoms.aic, atoms.bg_white]}>
    <TLActivityIndicator accessibilityLabel="appLoadingIndicator" />
  </View>
);
