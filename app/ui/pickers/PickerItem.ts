import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';

/** A row of a picker. */
export interface PickerItem<Value = unknown> {
  label: string;
  value: Value;
  /** A text stands for a picture of one letter, a flag. */
  icon?: ImageSourcePropType | string;
  /** Marks the chosen row in place of the label. */
  key?: string | number;
}

export interface PickerHandle {
  /** Opens the list, even one with a single row. */
  focus(): void;
}

export interface PickerProps<Item extends PickerItem> {
  items: readonly Item[];
  selectedItem?: Partial<PickerItem> | null;
  onItemSelected: (item: Item, index: number) => void;
  /** Draws what stands in the screen; a press on it opens the list. */
  renderInput: () => ReactNode;
  /** Names the trigger where what it draws is a field: its text is no name. */
  accessibilityLabel?: string;
  /** Over the list, beside a close button. */
  title?: string;
  keyExtractor?: (item: Item) => string;
  /** When the list opens. */
  onFocus?: () => void;
  /** When the list begins to close. */
  onBlur?: () => void;
  ref?: Ref<PickerHandle>;
}
