import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Toggle } from '../ui/choice/Toggle';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';

interface Props extends ComponentProps<typeof Toggle> {
  height?: number;
}

export const SwitchRow = ({ height = 60, ...toggle }: Props) => (
  <View style={[atoms.flx_row, atoms.aic, atoms.pv2, { minHeight: height }]}>
    <TLText style={[atoms.flx_i, atoms.f5, atoms.mr3]}>{toggle.label}</TLText>
    <Toggle {...toggle} />
  </View>
);
