import { View } from 'react-native';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';

/** In place of a screen whose reply is on its way, or will not come. */
export const NoCollections = ({ hasFailed }: { hasFailed: boolean }) =>
  hasFailed ? (
    <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.ph3]}>
      <TLErrorText I18nId="errors.default" style={atoms.tc} />
    </View>
  ) : (
    <LoadingBody />
  );
