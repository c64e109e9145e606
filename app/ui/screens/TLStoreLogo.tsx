/*
 * Shows a store's logo in a square box, or the store's name where there is no logo to show. An
 * error from the image sets the state that switches from the one to the other.
 */
import { memo, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TLText } from '../text/TLText';
import { atoms, palette } from '../theme/theme';
import { TLLoadingImage } from './TLLoadingImage';

interface Props {
  imageUri?: string | null;
  storeName?: string;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** The name in place of a logo that can't be loaded. */
  displayError?: boolean;
  errorContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Takes the place of the default text size instead of adding to it.
   */
  nameStyle?: StyleProp<TextStyle>;
}

export const TLStoreLogo = memo(function TLStoreLogo({
  imageUri,
  storeName,
  size = 48,
  containerStyle,
  displayError = true,
  errorContainerStyle,
  nameStyle = atoms.f4,
}: Props) {
  // Never reset: after one failure the same instance stays with the name, even when it gets
  // another address.
  const [hasFailed, setHasFailed] = useState(false);
  // A missing address is not a failure, so one that arrives later is still tried.
  if (imageUri && !hasFailed) {
    return (
      <View style={[{ width: size, height: size }, containerStyle]}>
        <TLLoadingImage
          source={{ uri: imageUri }}
          resizeMode="contain"
          tintColor={palette.black}
          style={[atoms.w_100, atoms.h_100]}
          onError={() => setHasFailed(true)}
        />
      </View>
    );
  }
  // Also reached when there is no address at all, not just after an error.
  if (!displayError) return null;
  return (
    <View style={errorContainerStyle}>
      <TLText numberOfLines={2} style={nameStyle}>
        {storeName}
      </TLText>
    </View>
  );
});
