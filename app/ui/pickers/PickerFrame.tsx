import { type ReactNode, useImperativeHandle } from 'react';
import { Animated, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import { Modal } from '../../platform/Modal';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { Backdrop } from '../sheets/Backdrop';
import { TLTitleText } from '../text/TLTitleText';
import { atomSizes, atoms, palette } from '../theme/theme';
import type { PickerItem, PickerProps } from './PickerItem';
import { useSlidingList } from './useSlidingList';

interface Props<Item extends PickerItem> extends PickerProps<Item> {
  /** Draws the list; each row calls `choose` with its own item. */
  renderList: (choose: (item: Item, index: number) => void) => ReactNode;
}

/** The trigger in the screen and, once it is pressed, a sheet from below over the dimmed screen. */
export function PickerFrame<Item extends PickerItem>({
  items,
  onItemSelected,
  renderInput,
  accessibilityLabel,
  renderList,
  title,
  onFocus,
  onBlur,
  ref,
}: Props<Item>) {
  const { isVisible, position, open, close } = useSlidingList({ onFocus, onBlur });
  useImperativeHandle(ref, () => ({ focus: open }));

  const translateY = position.interpolate({
    inputRange: [0, 1],
    outputRange: [device.height / 2, 0],
  });
  return (
    <>
      {items.length > 1 ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          style={untouchableContent}
          onPress={open}
        >
          {renderInput()}
        </Pressable>
      ) : (
        renderInput()
      )}
      <Modal transparent animationType="fade" visible={isVisible} onRequestClose={() => close()}>
        <View style={[atoms.flx_i, atoms.jcfe]}>
          <Backdrop style={atoms.bg_blackTransparent80} onPress={() => close()} />
          <Animated.View style={{ transform: [{ translateY }] }}>
            <Pressable
              accessible={false}
              tabIndex={-1}
              style={title !== undefined && sheet}
              onPress={() => close()}
            >
              {title !== undefined && (
                <View style={titleBar}>
                  <TLTitleText style={[atoms.flx_i, atoms.f3]}>{title}</TLTitleText>
                  <TLCloseButton
                    relative
                    type="thicker"
                    color={palette.black}
                    onPress={() => close()}
                  />
                </View>
              )}
              {renderList((item, index) => close(() => onItemSelected(item, index)))}
            </Pressable>
          </Animated.View>
        </View>
      </Modal>
    </>
  );
}

/** A field in the trigger would keep the press for itself. */
const untouchableContent: StyleProp<ViewStyle> = { pointerEvents: 'box-only' };
const sheet = [atoms.bg_white, { borderTopLeftRadius: 20, borderTopRightRadius: 20 }];
const titleBar = [
  atoms.flx_row,
  atoms.aic,
  atoms.pv2,
  {
    paddingLeft: atomSizes.mh3 + atomSizes.mr2, // in line with the labels
    paddingRight: 1.17 * atomSizes.mr3 - atomSizes.pa2,
  },
];
