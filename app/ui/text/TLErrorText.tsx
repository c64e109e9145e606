/*
 * Styles an error message and leaves reading it out to `AlertText`; `style` comes last.
 */
import { atoms } from '../theme/theme';
import { AlertText } from './AlertText';
import type { TLTextProps } from './TLText';

export const TLErrorText = ({ style, ...rest }: TLTextProps) => (
  <AlertText style={[atoms.accessory5, atoms.f5, atoms.b, atoms.mb2, style]} {...rest} />
);
