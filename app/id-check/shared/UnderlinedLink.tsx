import { TLText, type TLTextProps } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

/** A link in the middle of small print. Hand it the style of the text around it. */
export const UnderlinedLink = ({ style, ...text }: TLTextProps) => (
  <TLText
    accessibilityRole="link"
    suppressHighlighting
    style={[style, atoms.underline]}
    {...text}
  />
);
