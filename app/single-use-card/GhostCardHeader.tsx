import { View } from 'react-native';
import { TLLogo } from '../ui/brand/TLLogo';
import { TLCloseButton } from '../ui/iconButtons/TLCloseButton';
import { TLInfoButton } from '../ui/iconButtons/TLInfoButton';
import { atoms, palette } from '../ui/theme/theme';
import { BROWSER_HEADER_HEIGHT } from './browser/BrowserHeader';

interface Props {
  onClosePress: () => void;
  showLogo?: boolean;
  showInfoButton?: boolean;
  onInfoButtonPress?: () => void;
}

export const GhostCardHeader = ({
  onClosePress,
  showLogo,
  showInfoButton,
  onInfoButtonPress,
}: Props) => (
  <View style={row}>
    <View style={[atoms.flx_i, atoms.aifs]}>
      {showInfoButton && onInfoButtonPress && (
        <TLInfoButton style={atoms.pa2} onPress={onInfoButtonPress} />
      )}
    </View>
    {showLogo && <TLLogo style={{ height: 22 }} />}
    <View style={[atoms.flx_i, atoms.aife]}>
      <TLCloseButton relative type="thicker" color={palette.black} onPress={onClosePress} />
    </View>
  </View>
);

const row = [atoms.flx_row, atoms.aic, atoms.jcsb, atoms.ph2, { height: BROWSER_HEADER_HEIGHT }];
