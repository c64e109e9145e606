import { type CSSProperties, useLayoutEffect, useRef } from 'react';
import { Image, type ImageProps, View } from 'react-native';
import { loadInTurn } from './loadInTurn';

const fits: Record<string, CSSProperties['objectFit']> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
};
const blacks: readonly unknown[] = ['black', '#000', '#000000'];

/**
 * The browser keeps images by itself. The toolkit's image measures itself, paints its picture twice and tints through
 * a filter of its own, which a grid of tiles can't afford: it draws only what one plain element can't.
 */
export function CachedImage(props: ImageProps) {
  const { source, resizeMode = 'cover', tintColor, style, testID, onLoad, onError } = props;
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  const objectFit = fits[resizeMode];
  const isPlain = objectFit && (!tintColor || blacks.includes(tintColor));
  const image = useRef<HTMLImageElement>(null);
  useLayoutEffect(
    () => (uri && isPlain && image.current ? loadInTurn(image.current, uri) : undefined),
    [uri, isPlain],
  );
  if (!uri || !isPlain) return <Image {...props} />;
  return (
    <View testID={testID} style={style}>
      <img
        ref={image}
        alt={props.accessibilityLabel ?? ''}
        draggable={false}
        decoding="async"
        style={{ ...whole, objectFit, filter: tintColor ? 'brightness(0)' : undefined }}
        onLoad={(event) => onLoad?.(event as never)}
        onError={(event) => onError?.(event as never)}
      />
    </View>
  );
}

const whole: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  borderRadius: 'inherit',
  pointerEvents: 'none',
};
