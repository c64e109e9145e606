import type { ReactNode } from 'react';
import { Animated, Easing, TouchableOpacity, View } from 'react-native';
import { Glyph } from '../../icons/Glyph';
import { atoms, palette } from '../../ui/theme/theme';

export interface ExpandableRow {
  /** 0 while closed; at 1 the card has reached the screen's edge, at 2 its history is shown. */
  transition: Animated.Value;
  open: boolean;
  toggle: () => void;
}

interface Props extends ExpandableRow {
  /** Only then there is something to open. */
  hasHistory: boolean;
  /** Between the closed card and the screen's edge. */
  marginRight: number;
  /** Over the card, with presses of its own. */
  button?: ReactNode;
  children?: ReactNode;
}

/** An instalment's card. */
export function ExpandableRowFrame({
  transition,
  open,
  toggle,
  hasHistory,
  marginRight,
  button,
  children,
}: Props) {
  const fromClosed = (value: number) =>
    transition.interpolate({
      inputRange: [0, 1],
      outputRange: [value, 0],
      extrapolateRight: 'clamp',
      easing: Easing.inOut(Easing.ease),
    });
  const radius = fromClosed(10);
  return (
    <Animated.View
      style={[
        card,
        {
          marginRight: fromClosed(marginRight),
          borderTopRightRadius: radius,
          borderBottomRightRadius: radius,
        },
      ]}
    >
      <TouchableOpacity
        accessibilityRole={hasHistory ? 'button' : undefined}
        aria-expanded={hasHistory ? open : undefined}
        disabled={!hasHistory}
        onPress={toggle}
        style={row}
      >
        {children}
        <View style={chevron}>
          {hasHistory && (
            <Glyph
              name={open ? 'chevron-down' : 'chevron-right'}
              size={16}
              color={palette.midGray}
            />
          )}
        </View>
      </TouchableOpacity>
      {button}
    </Animated.View>
  );
}

/** Of the chevron's place at the right end. */
export const CHEVRON_WIDTH = 32;

const card = [atoms.bg_white, { boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)' }];
const row = [atoms.flx_row, atoms.aic, { minHeight: 64 }];
const chevron = [atoms.aic, { width: CHEVRON_WIDTH }];
