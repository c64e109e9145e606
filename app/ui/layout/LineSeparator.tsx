import { memo } from 'react';
import { View } from 'react-native';
import { atoms } from '../theme/theme';

/** The thin line between two rows of a list. */
export const LineSeparator = memo(function LineSeparator() {
  return <View style={line} />;
});

const line = [atoms.w_100, atoms.b__gray80, { borderBottomWidth: 0.125 }];
