/*
 * Draws a row that can be chosen and, in edit mode, deleted. One animated value from 0 to 1 fades
 * the right end out and the delete button in, while separate conditions decide which of the two is
 * mounted.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { STANDARD_ANIMATION_DURATION } from '../../base/constants/limits';
import { useAnimatedTo } from '../../ui/animation/useAnimatedTo';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

interface Props {
  selected: boolean;
  /**
   * Stops only the choosing; the delete button doesn't heed it.
   */
  disabled: boolean;
  editMode: boolean;
  applePaySelected: boolean;
  deleteText: string;
  onPress: () => void;
  onDelete: () => void;
  /** At the right. In edit mode it gives way to the delete button, unless the row is selected. */
  end: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A saved card's row in a list that has an edit mode. */
export function DeletableRow({
  selected,
  disabled,
  editMode,
  applePaySelected,
  deleteText,
  onPress,
  onDelete,
  end,
  style,
  children,
}: Props) {
  // Unlike `isDeletable`, this is also true for a selected row when `applePaySelected` is set: its
  // end then fades out, though no delete button comes.
  const isEditing = editMode && (!selected || applePaySelected);
  const edit = useAnimatedTo(isEditing ? 1 : 0, STANDARD_ANIMATION_DURATION);
  // Takes the opacities at 0, 0.5 and 1. With (0, 0, 1) the delete button is unseen up to the
  // middle and half visible at 0.75; with (1, 0, 0) the end is half visible at 0.25 and gone from
  // the middle on.
  const fade = (...outputRange: number[]) => ({
    opacity: edit.interpolate({ inputRange: [0, 0.5, 1], outputRange }),
  });
  const isDeletable = editMode && !selected;
  // The delete button stands beside the choosing area, not in it, so deleting doesn't also select
  // the row.
  return (
    <View style={[atoms.flx_row, atoms.aic, style]}>
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={selected}
        testID="selectCardBtn"
        disabled={disabled}
        style={[atoms.flx_i, atoms.flx_row, atoms.aic, atoms.ass, wrapping]}
        onPress={onPress}
      >
        {children}
        {!isDeletable && (
          <Animated.View style={[atoms.flx_row, atoms.aic, atoms.mlauto, fade(1, 0, 0)]}>
            {end}
          </Animated.View>
        )}
      </TouchableOpacity>
      {isDeletable && (
        <Animated.View style={fade(0, 0, 1)}>
          <TouchableOpacity
            accessibilityRole="button"
            testID="deleteCardBtn"
            style={[atoms.bg_accessory5, atoms.br2, atoms.ph3, atoms.pv2]}
            onPress={onDelete}
          >
            <TLText numberOfLines={1} style={[atoms.white, atoms.tc, atoms.f6]}>
              {deleteText}
            </TLText>
          </TouchableOpacity>
        </Animated.View>
      )}
    </View>
  );
}

/** With large texts the end finds room on a line of its own. */
const wrapping: ViewStyle = { flexWrap: 'wrap', alignContent: 'center' };
