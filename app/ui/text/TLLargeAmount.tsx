/*
 * Splits formatted money at its point, to draw the part after it smaller.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { formatNumberAsMoney } from '../format/money';
import { atoms } from '../theme/theme';
import { TLText } from './TLText';

interface Props {
  amount?: number | null;
  countryCode?: string | null;
  loading?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** An amount of money with small cents. Nothing without a country. */
export function TLLargeAmount({ amount, countryCode, loading, style, testID }: Props) {
  // A missing amount counts as 0: for GB, "£0.00" becomes "£0" and "00". Without formatted money
  // the list is empty, and so is `units`.
  const [units, cents] = formatNumberAsMoney(amount || 0, countryCode)?.split('.') ?? [];
  if (!units) return null;
  return (
    <TLText style={[atoms.tc, atoms.f1, atoms.b, style]} loading={loading} testID={testID}>
      {units}.<TLText style={[atoms.f2, atoms.b, style]}>{cents}</TLText>
    </TLText>
  );
}
