import type { StyleProp, TextStyle } from 'react-native';
import { LegalBlurb } from '../../ui/text/LegalBlurb';
import { atoms } from '../../ui/theme/theme';

/** The legal sentence as the sign-up shows it, its links in grey. */
export const RegisterLegalBlurb = ({ customStyle }: { customStyle?: StyleProp<TextStyle> }) => (
  <LegalBlurb style={customStyle} linkStyle={[customStyle, atoms.gray40]} />
);
