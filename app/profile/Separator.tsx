import { View } from 'react-native';
import { atoms } from '../ui/theme/theme';

/** Between two `PlainProfileRow`s. */
export const Separator = () => <View style={[atoms.bb, atoms.b__strokeGray, atoms.mh4]} />;
