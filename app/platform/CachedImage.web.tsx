import { useEffect, useRef, useState } from 'react';
import { Image, type ImageProps } from 'react-native';

/** The browser keeps images by itself. The toolkit loads one anew with every new listener, so they stay the same. */
export function CachedImage({ onLoad, onError, ...rest }: ImageProps) {
  const latest = useRef({ onLoad, onError });
  useEffect(() => {
    latest.current = { onLoad, onError };
  });
  const [listeners] = useState<Pick<ImageProps, 'onLoad' | 'onError'>>(() => ({
    onLoad: (event) => latest.current.onLoad?.(event),
    onError: (event) => latest.current.onError?.(event),
  }));
  return <Image {...rest} {...listeners} />;
}
