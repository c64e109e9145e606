import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { TLRadioButton } from '../../ui/choice/TLRadioButton';
import { atomSizes, atoms } from '../../ui/theme/theme';

interface Props {
  mark: ReactNode;
  selected: boolean;
  isValid: boolean;
  testID: string;
  onPress: () => void;
  children: ReactNode;
}

/** A payment method that can be chosen, unless it isn't valid. */
export const MethodRow = ({ mark, selected, isValid, children, ...touchable }: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    disabled={!isValid}
    style={[atoms.flx_row, atoms.aic, { minHeight: 2 * atomSizes.h2 }]}
    {...touchable}
  >
    <View style={{ width: 3.7 * atomSizes.h1 }}>{mark}</View>
    <View style={atoms.flx_i}>{children}</View>
    <TLRadioButton checked selected={selected} disabled={!isValid} />
  </TouchableOpacity>
);
