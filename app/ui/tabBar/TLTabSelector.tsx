/*
 * Draws a row of equal tabs over a pill whose place is derived from the `position` of the
 * `TabView`, so it moves with the views, even under a finger. A press only calls `jumpTo`; the new
 * index comes back through the props.
 */
import { memo } from 'react';
import { Animated, type StyleProp, type TextStyle, TouchableOpacity, View } from 'react-native';
import { TLText } from '../text/TLText';
import { each, paddingSides } from '../theme/Atom';
import { rounded } from '../theme/rounded';
import { atoms } from '../theme/theme';
import type { TabBarProps, TabRoute } from './TabView';

interface Props extends TabBarProps {
  tabs: readonly TabRoute[];
  textStyle?: StyleProp<TextStyle>;
}

/** The row of tabs of a `TabView`: a pill slides under the one in front. One tab alone needs no row. */
export const TLTabSelector = memo(function TLTabSelector({
  tabs,
  textStyle,
  navigationState: { index, routes },
  position,
  jumpTo,
}: Props) {
  if (tabs.length < 2) return null;
  const last = routes.length - 1;
  // Percentages of a shift count in the pill's own width, which is one tab. With three tabs the
  // range runs from 0% to 200%, and position 1 gives 100%, the second tab.
  const translateX = position.interpolate({
    inputRange: [0, last],
    outputRange: ['0%', `${100 * last}%`],
  });
  return (
    <View accessibilityRole="tablist" style={box}>
      <View style={track}>
        <Animated.View
          style={[pill, { width: `${100 / routes.length}%`, transform: [{ translateX }] }]}
        />
      </View>
      {routes.map(({ key, title }, place) => (
        <TouchableOpacity
          key={key}
          accessibilityRole="tab"
          aria-selected={place === index}
          style={[atoms.flx_i, atoms.jcc, atoms.ph1]}
          onPress={() => jumpTo(key)}
        >
          <TLText style={[atoms.black, atoms.b, atoms.tc, textStyle]}>{title}</TLText>
        </TouchableOpacity>
      ))}
    </View>
  );
});

const box = [
  atoms.bg_white,
  atoms.ba,
  atoms.flx_row,
  atoms.of_hidden,
  rounded(16),
  each(paddingSides, 8),
  { minHeight: 52 },
];
/**
 * Inset by the same 8 points as the box's padding, which an absolute child would ignore; so the
 * pill's share is taken of the width that the tabs share.
 */
const track = { position: 'absolute', top: 8, right: 8, bottom: 8, left: 8 } as const;
const pill = [atoms.bg_primary, rounded(12), { height: '100%' } as const];
