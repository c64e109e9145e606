import { atoms } from '../theme/theme';
import { TLText, type TLTextProps } from './TLText';

export const TLErrorText = ({ style, ...rest }: TLTextProps) => (
  <TLText style={[atoms.accessory5, atoms.f5, atoms.b, atoms.mb2, style]} {...rest} />
);
