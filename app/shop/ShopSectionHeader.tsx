/*
 * Puts a category's title on one line and a round arrow button at the other end of the row. The
 * title is held to 85% of the width, so that a long one cannot push the arrow out.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { RoundedRightArrowIcon } from '../icons/IconIndex';
import { inOneLine } from '../platform/inOneLine';
import { TLText } from '../ui/text/TLText';
import { TouchArea } from '../ui/theme/TouchArea';
import { atomSizes, atoms, palette } from '../ui/theme/theme';

interface Props {
  /**
   * Also the spoken label of the arrow, which has no text of its own.
   */
  categoryName?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Above a strip of the shop home: its title, and the arrow that leads to all of it. */
export const ShopSectionHeader = ({ categoryName, onPress, style }: Props) => (
  <View style={[row, style]}>
    <TLText
      accessibilityRole="header"
      style={[atoms.f3, atoms.b, { maxWidth: '85%' }]}
      {...inOneLine}
    >
      {categoryName}
    </TLText>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={categoryName}
      onPress={onPress}
    >
      <TouchArea hitSlop={8} />
      <RoundedRightArrowIcon lineColor={palette.white} backgroundColor={palette.black} />
    </TouchableOpacity>
  </View>
);

/**
 * The caller's style follows this one, so it can replace the top margin.
 */
const row = [atoms.flx_row, atoms.aic, atoms.jcsb, atoms.mh3, { marginTop: 1.4 * atomSizes.mt3 }];
