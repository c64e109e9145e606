import { TLText } from '../ui/text/TLText';
import { type Atom, atoms } from '../ui/theme/theme';

interface Props {
  I18nId: string;
  /** That of the sentence round it. */
  style: Atom[];
  onPress: () => void;
}

// Phones widen a text's touch area; the browser has no such property.
const touchArea = { hitSlop: 10 };

/** Underlined words inside a sentence. */
export const TextLink = ({ style, ...link }: Props) => (
  <TLText accessibilityRole="link" {...touchArea} style={[style, atoms.underline]} {...link} />
);
