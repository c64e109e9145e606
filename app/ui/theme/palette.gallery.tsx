import { View } from 'react-native';
import { show } from '../gallery/exhibit';
import { TLText } from '../text/TLText';
import { rounded } from './rounded';
import { atoms, palette } from './theme';

const Palette = () =>
  Object.entries(palette).map(([name, backgroundColor]) => (
    <View key={name} style={[atoms.flx_row, atoms.aic, atoms.mb2]}>
      <View
        style={[
          atoms.ba,
          atoms.b__strokeGray,
          atoms.mr3,
          rounded(8),
          { width: 64, height: 32, backgroundColor },
        ]}
      />
      <TLText style={atoms.f7}>{`${name}\n${backgroundColor}`}</TLText>
    </View>
  ));

export const exhibit = show(Palette, {});
