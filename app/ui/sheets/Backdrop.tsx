import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '../../i18n/translator';
import { atoms } from '../theme/theme';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Covers the screen beneath a sheet or a card. Who presses beside that closes it. */
export const Backdrop = ({ style, ...rest }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.spoken.dismiss')}
    style={[atoms.absolute_fill, style]}
    {...rest}
  />
);
