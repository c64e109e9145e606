/*
 * Draws a round dot whose fill is settled by `disabled` first, then by the theme, and by `color`
 * last.
 */
import { View } from 'react-native';
import { rounded } from '../theme/rounded';
import { atoms, palette } from '../theme/theme';

interface Props {
  theme?: 'light' | 'dark' | '';
  disabled?: boolean;
  /** Only counts without a theme. */
  color?: string;
}

/** A dot of a pager or a list. */
export function TLBullet({ theme = '', disabled = false, color = palette.primary }: Props) {
  // Replaces the theme's fill and `color` alike; only dark has a disabled look of its own.
  const disabledFill =
    theme === 'dark' ? [atoms.bg_primary, atoms.ba, atoms.b__black] : atoms.bg_midGray;
  const fills = {
    '': { backgroundColor: color },
    light: atoms.bg_primary,
    dark: atoms.bg_black,
  };
  return <View style={[dot, disabled ? disabledFill : fills[theme]]} />;
}

const dot = { ...rounded(7), width: 14, height: 14, zIndex: 9999 };
