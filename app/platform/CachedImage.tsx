import { Image, type ImageProps } from 'react-native';

/** An image that is fetched once: pictures under an address don't change. */
export const CachedImage = ({ source, ...rest }: ImageProps) => (
  <Image
    {...rest}
    source={
      typeof source === 'object' && 'uri' in source ? { ...source, cache: 'force-cache' } : source
    }
  />
);
