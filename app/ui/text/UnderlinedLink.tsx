import { atoms } from '../theme/theme';
import { TLText, type TLTextProps } from './TLText';

// Phones widen a text's touch area; the browser has no such property.
const touchArea = { hitSlop: 10 };

/** Underlined words of a sentence that lead somewhere. Hand it the style of the text around it. */
export const UnderlinedLink = ({ style, ...link }: TLTextProps) => (
  <TLText
    accessibilityRole="link"
    suppressHighlighting
    {...touchArea}
    style={[style, atoms.underline]}
    {...link}
  />
);
