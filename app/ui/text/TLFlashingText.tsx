import { useEffect, useState } from 'react';
import { TLText, type TLTextProps } from './TLText';

/** Half a second visible, half a second not. */
export function TLFlashingText({ style, ...rest }: TLTextProps) {
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => {
    const timer = setInterval(() => setIsVisible((was) => !was), 500);
    return () => clearInterval(timer);
  }, []);
  return <TLText style={[{ opacity: isVisible ? 1 : 0 }, style]} {...rest} />;
}
