import { View } from 'react-native';
import { TolVenarIcon } from '../../icons/IconIndex';
import { atoms } from '../../ui/theme/theme';

/** Covers the app while an iPhone shows it among the open ones. */
export const SplashScreen = () => (
  <View style={[atoms.flx_i, atoms.jcc, atoms.aic, atoms.bg_primary]}>
    <TolVenarIcon style={{ width: 247, height: 218 }} />
  </View>
);
