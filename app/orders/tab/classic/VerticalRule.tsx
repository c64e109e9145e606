import { View } from 'react-native';
import { atoms } from '../../../ui/theme/theme';

/** The thin line between two cells of a row. */
export const VerticalRule = () => <View style={[atoms.br, atoms.b__strokeGray]} />;
