/*
 * Draws a title with the header role, for screen readers; `style` comes last.
 */
import { atoms } from '../theme/theme';
import { TLText, type TLTextProps } from './TLText';

export const TLTitleText = ({ style, ...rest }: TLTextProps) => (
  <TLText accessibilityRole="header" style={[atoms.f2, atoms.b, style]} {...rest} />
);
