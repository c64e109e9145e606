import type { ReactNode } from 'react';
import { View } from 'react-native';
import { atoms } from '../../ui/theme/theme';

export const TintedPanel = ({ children }: { children: ReactNode }) => (
  <View style={[atoms.mt3, atoms.pa3, atoms.br3, atoms.bg_accessory3]}>{children}</View>
);
