import { View } from 'react-native';
import { atoms } from '../../ui/theme/theme';

/** Along the left edge of a card. */
export const AccentBar = ({ width, color }: { width: number; color: string }) => (
  <View
    style={[
      atoms.absolute,
      atoms.left_0,
      atoms.top_0,
      atoms.bottom_0,
      { width, backgroundColor: color },
    ]}
  />
);
