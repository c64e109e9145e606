import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { TLHorizontalLoader } from '../ui/loading/TLHorizontalLoader';
import { atoms } from '../ui/theme/theme';

interface Props {
  onPress?: () => void;
  transparent?: boolean;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The pill in which a promotion stands. */
export const PromoBannerContainer = ({
  onPress,
  transparent = false,
  loading = false,
  style,
  children,
}: Props) => (
  <TLHorizontalLoader loading={loading} style={atoms.br3}>
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      style={[pill, transparent ? atoms.bg_transparent : atoms.bg_accessory3, style]}
      onPress={onPress}
    >
      {children}
    </TouchableOpacity>
  </TLHorizontalLoader>
);

const pill = [atoms.br3, atoms.jcc, atoms.ph3, { minHeight: 30, zIndex: 1 }];
