import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutRectangle,
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '../animation/useAnimatedValue';
import { TLText } from '../text/TLText';
import { hasNativeDriver } from '../theme/nativeDriver';
import { atoms } from '../theme/theme';

/** Whatever else it holds belongs to the pressable. */
interface TabOption extends TouchableOpacityProps {
  name: string;
  selected?: boolean;
  /** Before the name. */
  prefix?: ReactNode;
}

interface Props {
  options?: readonly TabOption[];
  /** After the tabs. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  alignLabelLeft?: boolean;
}

/** A row of tabs with a bar that slides under the selected one. */
export function TLTabHeader({
  options = [],
  children,
  style,
  tabStyle,
  alignLabelLeft = false,
}: Props) {
  const selectedIndex = options.findIndex(({ selected }) => selected);
  const { bar, onTabLayout } = useSlidingBar(selectedIndex);
  const hasChoice = options.length > 1;

  return (
    <View accessibilityRole={hasChoice ? 'tablist' : undefined} style={[row, style]}>
      {options.map(({ name, selected = false, prefix, ...pressable }, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place
          key={index}
          {...(hasChoice
            ? { accessibilityRole: 'tab', 'aria-selected': selected }
            : { accessibilityRole: 'header' })}
          {...pressable}
          style={[
            atoms.flx_i,
            atoms.flx_row,
            atoms.aic,
            atoms.pv3,
            !alignLabelLeft && atoms.jcc,
            tabStyle,
          ]}
          onLayout={({ nativeEvent }) => onTabLayout(index, nativeEvent.layout)}
        >
          {prefix && <View style={!selected && faded}>{prefix}</View>}
          <TLText
            maxFontSizeMultiplier={1.2}
            style={[label, alignLabelLeft ? atoms.ml4 : atoms.tc, !selected && faded]}
          >
            {name.toUpperCase()}
          </TLText>
        </TouchableOpacity>
      ))}
      {children}
      <View style={[atoms.bg_gray, line, atoms.right_0]} />
      <Animated.View style={[atoms.bg_primary, line, bar]} />
    </View>
  );
}

/** The bar has the width of the tab that was selected when it was laid out, and is stretched for the others. */
function useSlidingBar(selectedIndex: number) {
  const tabs = useRef<LayoutRectangle[]>([]);
  const [width, setWidth] = useState(0);
  const left = useAnimatedValue(0);
  const stretch = useAnimatedValue(1);

  function place(tab: LayoutRectangle) {
    setWidth(tab.width);
    left.setValue(tab.x);
    stretch.setValue(1);
  }

  const slide = useEffectEvent(() => {
    const tab = tabs.current[selectedIndex];
    if (!tab) return; // placed once it is laid out
    if (!width) return place(tab);
    const slideTo = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, {
        toValue,
        duration: 300,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: hasNativeDriver,
      });
    // The bar grows from its middle.
    const middle = tab.x + (tab.width - width) / 2;
    Animated.parallel([slideTo(left, middle), slideTo(stretch, tab.width / width)]).start();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it slides when another tab is selected
  useEffect(slide, [selectedIndex]);

  return {
    bar: { width, transform: [{ translateX: left }, { scaleX: stretch }] },
    onTabLayout(index: number, tab: LayoutRectangle) {
      tabs.current[index] = tab;
      if (index === selectedIndex) place(tab);
    },
  };
}

const row = [atoms.flx_row, atoms.bg_white, { zIndex: 100 }];
const label = [atoms.f8, atoms.b, atoms.offBlack, { letterSpacing: 1 }];
const faded = { opacity: 0.8 };
const line = [atoms.absolute, atoms.left_0, atoms.bottom_0, { height: 3 }];
