/*
 * Shows a formatted amount, with optional content below it, in a box that is centred both ways and
 * has a line on its left and right.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { formatMoney } from '../../ui/format/money';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { Money } from '../store/records';

interface Props {
  money?: Money;
  style?: StyleProp<TextStyle>;
  /** Under the amount. */
  children?: ReactNode;
}

/** An amount between two thin lines. */
export const AmountBox = ({ money, style, children }: Props) => (
  <View style={box}>
    <TLText style={[atoms.f6, atoms.b, style]}>{formatMoney(money)}</TLText>
    {children}
  </View>
);

/**
 * At least 80 wide so that short amounts line up from card to card, and at most 40% of the parent
 * so that the label beside it keeps its room.
 */
const box = [
  atoms.aic,
  atoms.jcc,
  atoms.bl,
  atoms.br,
  atoms.b__strokeGray,
  atoms.ph2,
  atoms.ml1,
  { minWidth: 80, maxWidth: '40%', minHeight: 40 } as const,
];
