import { useFlash } from '../animation/useFlash';
import { TLText, type TLTextProps } from './TLText';

/** Half a second visible, half a second not. */
export function TLFlashingText({ style, ...rest }: TLTextProps) {
  const isVisible = useFlash();
  return <TLText style={[{ opacity: isVisible ? 1 : 0 }, style]} {...rest} />;
}
