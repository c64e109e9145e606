/*
 * Draws a text with default size and spacing, which `style` can override.
 */
import { atoms } from '../theme/theme';
import { TLText, type TLTextProps } from './TLText';

export const Paragraph = ({ style, ...text }: TLTextProps) => (
  <TLText style={[atoms.f5, atoms.mt3, style]} {...text} />
);
