/*
 * Shows a tile's picture, or a camera icon when there is no address or loading fails.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CameraIcon } from '../../icons/IconIndex';
import { TLLoadingImage } from '../../ui/screens/TLLoadingImage';
import { atoms, palette } from '../../ui/theme/theme';

/** Fills its parent. A camera stands for a picture that is missing or broken. */
export function TileImage({ uri }: { uri?: string | null }) {
  // Set when loading fails; the next render then puts the camera in place of the picture.
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={ground}>
      {uri && !hasFailed ? (
        <TLLoadingImage
          source={{ uri }}
          resizeMode="cover"
          style={whole}
          onError={() => setHasFailed(true)}
        />
      ) : (
        <CameraIcon testID="missingPicture" size={40} color={palette.darkGray} />
      )}
    </View>
  );
}

/**
 * Positioned absolutely, so the parent must have a size of its own. The centring serves the icon.
 */
const ground = [atoms.absolute_fill, atoms.aic, atoms.jcc, atoms.bg_lightGray];
const whole = [atoms.w_100, atoms.h_100];
