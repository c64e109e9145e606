/*
 * Draws a bordered, rounded label, with room for a node on either side of its text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TLText } from '../text/TLText';
import { atomSizes, atoms } from '../theme/theme';

interface Props {
  text?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The caller's styles come last in both lists, so they win over the chip's own.
 */
export const TLChip = ({ text, leftIcon, rightIcon, style, textStyle }: Props) => (
  <View style={[chip, style]}>
    {leftIcon}
    <TLText style={[atoms.f6, textStyle]}>{text}</TLText>
    {rightIcon}
  </View>
);

/**
 * Built once, outside the component, as nothing in it depends on props.
 */
const chip = [
  atoms.flx_row,
  atoms.aic,
  atoms.jcc,
  atoms.ba,
  atoms.b__black,
  atoms.br5,
  atoms.ph3,
  atoms.mr2,
  { height: 1.15 * atomSizes.h2 },
];
