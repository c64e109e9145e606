/*
 * Draws an image and, if the caller supplies one, an indicator over it until the first load. The
 * load event first updates the state that takes the indicator away, then goes on to the caller's
 * own handler.
 */
import { type ReactNode, useState } from 'react';
import { type ImageProps, View } from 'react-native';
import { CachedImage } from '../../platform/CachedImage';
import { atoms } from '../theme/theme';

interface Props extends ImageProps {
  /** Drawn over the image until it has arrived. */
  renderLoadingIndicator?: () => ReactNode;
}

export function TLLoadingImage({ renderLoadingIndicator, onLoad, ...rest }: Props) {
  // Never goes back to false, so a new source in the same instance loads without the indicator.
  const [imageLoaded, setImageLoaded] = useState(false);
  return (
    <View style={[atoms.w_100, atoms.h_100]}>
      {!imageLoaded && renderLoadingIndicator && (
        <View style={overlay}>{renderLoadingIndicator()}</View>
      )}
      <CachedImage
        {...rest}
        onLoad={(event) => {
          // Without an indicator nothing drawn depends on the state, and a render is saved.
          if (renderLoadingIndicator) setImageLoaded(true);
          onLoad?.(event);
        }}
      />
    </View>
  );
}

/**
 * The image follows in the tree and would be painted on top without the `zIndex`.
 */
const overlay = [atoms.absolute_fill, atoms.aic, atoms.jcc, { zIndex: 100 }];
