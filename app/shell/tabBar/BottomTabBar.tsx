/*
 * Draws the tabs that the state allows and marks the one whose name is the focused route. Each
 * layout gives the bar's height to two places: local state, from which the slide takes its
 * distance, and the store, where other parts of the app can read it. While favourites are in
 * budgeting mode the bar slides away and is hidden from accessibility, but stays mounted.
 */
import { useEffect, useState } from 'react';
import { Animated, Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { getTabsToDisplay } from '../../base/navigation/getTabsToDisplay';
import type { TabBarProps } from '../../base/navigation/table';
import { getIsFavoritesInBudgetingMode } from '../../favourites/store/selectors';
import { getProfileRedesignV1orV2Enabled } from '../../services/flags/store/selectors';
import { TLTabIconWithLabel } from '../../ui/tabBar/TLTabIconWithLabel';
import { useTabLabelSize } from '../../ui/tabBar/useTabLabelSize';
import { atoms } from '../../ui/theme/theme';
import { setBottomTabHeight } from '../../ui/toast/store/actions';
import { useSlideAway } from './useSlideAway';

/** The tabs the consumer has. What lies over the screens keeps clear of its height. */
export function BottomTabBar({ state, tabs, press }: TabBarProps) {
  const displayed: readonly string[] = useSelector(getTabsToDisplay);
  const isRedesigned = useSelector(getProfileRedesignV1orV2Enabled);
  const isBudgeting = useSelector(getIsFavoritesInBudgetingMode);
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  // Zero until the first layout, so a bar that starts out away has no distance to move before it
  // is measured.
  const [height, setHeight] = useState(0);
  const slide = useSlideAway(isBudgeting, height);
  // With no routes this is undefined and no tab is marked as selected.
  const focused = state.routes[state.index]?.routeName;
  // The order is that of the tabs given, not that of the displayed names.
  const shown = tabs.filter(({ name }) => displayed.includes(name));
  // Worked out from all the shown labels together, so every tab gets the same size.
  const labelSize = useTabLabelSize(shown.map((tab) => tab.label()));

  const measure = (measured: number) => {
    setHeight(measured);
    dispatch(setBottomTabHeight(measured));
  };
  // Cleanup only: when the bar unmounts, the stored height returns to zero, or room would still be
  // kept for a bar that is gone.
  useEffect(() => () => void dispatch(setBottomTabHeight(0)), [dispatch]);

  // The bottom inset is added to the height and again as padding: with an inset of 34 the plain
  // bar is 94 high and its tabs keep 60.
  return (
    <Animated.View
      aria-hidden={isBudgeting}
      style={slide}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
    >
      <View
        testID="tabBarBottom"
        role="tablist"
        style={[
          atoms.flx_row,
          atoms.bg_white,
          atoms.bt,
          isRedesigned ? atoms.b__transparent : atoms.b__lightGray,
          { height: (isRedesigned ? 80 : 60) + bottom, paddingBottom: bottom },
        ]}
      >
        {shown.map((tab) => (
          <Pressable
            key={tab.name}
            role="tab"
            aria-label={tab.label()}
            aria-selected={tab.name === focused}
            style={atoms.flx_i}
            onPress={() => press(tab)}
          >
            <TLTabIconWithLabel
              name={tab.icon}
              label={tab.label()}
              labelSize={labelSize}
              focused={tab.name === focused}
              displayNotificationBadge={tab.hasBadge}
            />
          </Pressable>
        ))}
      </View>
    </Animated.View>
  );
}
