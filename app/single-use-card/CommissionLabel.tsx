import type { StyleProp, TextStyle } from 'react-native';
import { TLText } from '../ui/text/TLText';
import { atoms } from '../ui/theme/theme';

/** The small print under a list of merchants. */
export const CommissionLabel = ({ textStyle }: { textStyle?: StyleProp<TextStyle> }) => (
  <TLText I18nId="stores.commissionLabel" style={[atoms.f8, atoms.gray40, atoms.mt1, textStyle]} />
);
