import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '../i18n/translator';
import { TouchArea } from '../ui/theme/TouchArea';
import { atoms } from '../ui/theme/theme';
import { FavoritesIconFilledAnimated, FavoritesIconOutlinedAnimated } from './heart/hearts';
import { triggerHapticFeedback } from './triggerHapticFeedback';

interface Props {
  /** What it saves, for those who can't see beside what it stands. */
  of?: string;
  favorite?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  /** Of the box; the heart keeps its own. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** A larger heart with a white rim, without the white box. */
  iconV2?: boolean;
}

export function FavoriteHeartButton({
  of,
  favorite = false,
  onPress,
  disabled = false,
  size = 24,
  style,
  iconV2 = false,
}: Props) {
  const Heart = favorite ? FavoritesIconFilledAnimated : FavoritesIconOutlinedAnimated;
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={[t('favorites.title'), of].filter(Boolean).join(': ')}
      aria-checked={favorite}
      disabled={disabled}
      style={[
        atoms.aic,
        atoms.jcc,
        atoms.br2,
        !iconV2 && atoms.bg_white,
        { width: size, height: size },
        style,
      ]}
      onPress={() => {
        triggerHapticFeedback();
        onPress?.();
      }}
    >
      <TouchArea hitSlop={10} />
      <Heart iconV2={iconV2} />
    </Pressable>
  );
}
