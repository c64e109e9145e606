import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { device } from '../../platform/device';
import { inOneLine } from '../../platform/inOneLine';
import { TLButton } from '../../ui/buttons/TLButton';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import type { SelectedTotal } from './sumUp';

interface Props {
  itemsNumberSelected: number;
  totalAmount: SelectedTotal;
  /** The button looks active. It works as soon as anything is selected. */
  isSelected: boolean;
  onPress: () => void;
}

export const FavoritesPlanBudgetBottomTab = ({
  itemsNumberSelected,
  totalAmount,
  isSelected,
  onPress,
}: Props) => (
  <View
    style={[
      atoms.flx_i,
      atoms.flx_row,
      atoms.aic,
      atoms.bg_white,
      atoms.ph3,
      { paddingBottom: device.insets.bottom },
    ]}
  >
    <View accessibilityLiveRegion="polite" style={[atoms.flx_i, atoms.mr2]}>
      <TLText
        {...inOneLine}
        key={itemsNumberSelected} // measured anew
        semibold
        maxFontSizeMultiplier={1.3}
        style={line}
      >{`${itemsNumberSelected} ${t('favorites.budgeting.itemsSelected')}`}</TLText>
      <TLText maxFontSizeMultiplier={1.3} style={line}>
        {totalAmount.formattedAmount}
      </TLText>
    </View>
    <TLButton
      small
      semiRounded
      type="primary-dark"
      I18nId="favorites.budgeting.ctaTitle"
      disabled={itemsNumberSelected === 0}
      style={[{ maxWidth: '50%' }, !isSelected && [atoms.bg_gray90, atoms.b__gray90]]}
      textStyle={!isSelected && atoms.gray50}
      onPress={onPress}
    />
  </View>
);

const line = { fontSize: 14, lineHeight: 22 };
