/*
 * Lays out a white row of three slots with fixed shares of the width, so that an empty side slot
 * does not move the centre.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { atoms } from '../../ui/theme/theme';

const BOTTOM_BAR_HEIGHT = 64;

interface Props {
  leftContent?: ReactNode;
  centerContent?: ReactNode;
  rightContent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const BrowserBottomBar = ({ leftContent, centerContent, rightContent, style }: Props) => (
  <View style={[bar, style]}>
    <View style={atoms.w_15}>{leftContent}</View>
    <View style={[atoms.w_70, atoms.aic]}>{centerContent}</View>
    <View style={[atoms.w_15, atoms.aife]}>{rightContent}</View>
  </View>
);

/**
 * The height is a minimum, so taller content stretches the bar; a caller's `style` comes later and
 * wins.
 */
const bar = [
  atoms.flx_row,
  atoms.aic,
  atoms.bg_white,
  atoms.bt,
  atoms.b__gray90,
  { minHeight: BOTTOM_BAR_HEIGHT },
];
