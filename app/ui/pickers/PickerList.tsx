import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import { atoms } from '../theme/theme';
import type { PickerItem, PickerProps } from './PickerItem';

interface Props<Item extends PickerItem>
  extends Pick<PickerProps<Item>, 'items' | 'selectedItem' | 'keyExtractor'> {
  choose: (item: Item, index: number) => void;
  renderRow: (item: Item, isSelected: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
}

/** The rows; more than fit into it scroll. */
export const PickerList = <Item extends PickerItem>({
  items,
  selectedItem,
  keyExtractor,
  choose,
  renderRow,
  style,
  rowStyle,
}: Props<Item>) => (
  <ScrollView
    style={[atoms.bg_white, { maxHeight: 0.4 * device.height }]}
    contentContainerStyle={{ paddingBottom: device.insets.bottom }}
  >
    <View accessibilityRole="radiogroup" style={style}>
      {items.map((item, index) => {
        const isSelected = isItemSelected(item, selectedItem);
        return (
          <TouchableOpacity
            key={keyExtractor ? keyExtractor(item) : index}
            accessibilityRole="radio"
            aria-checked={isSelected}
            style={[atoms.flx_row, atoms.aic, index > 0 && separator, rowStyle]}
            onPress={() => choose(item, index)}
          >
            {renderRow(item, isSelected)}
          </TouchableOpacity>
        );
      })}
    </View>
  </ScrollView>
);

const isItemSelected = (item: PickerItem, selected?: Partial<PickerItem> | null) =>
  item.key === undefined ? item.label === selected?.label : item.key === selected?.key;

const separator = [atoms.bt, atoms.b__strokeGray];
