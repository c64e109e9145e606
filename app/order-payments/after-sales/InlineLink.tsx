import { TLText, type TLTextProps } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

/** Underlined words of a sentence. */
export const InlineLink = ({ style, ...link }: TLTextProps) => (
  <TLText accessibilityRole="link" style={[atoms.underline, style]} {...link} />
);
