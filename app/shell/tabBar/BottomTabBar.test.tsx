/*
 * Checks the tab bar from outside: which heights it reports to the store, whether its tabs can be
 * reached while budgeting, and which styles the slide ends in. The first two tests mount the real
 * bar on a state made by the root reducer; the last drives the slide hook through a bare view with
 * a fixed height of 60.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { Animated } from 'react-native';
import { expect, test } from 'vitest';
import { layOut } from '../../../tests/layOut';
import { mountInStore } from '../../devtools/mountInStore';
import { updateShowFavoritesInBudgetingMode } from '../../favourites/store/actions';
import { SafeArea } from '../../platform/SafeArea';
import { setBottomTabHeight } from '../../ui/toast/store/actions';
import { tabs } from '../navigation/routes/tabs';
import { rootReducer } from '../store/rootReducer';
import { BottomTabBar } from './BottomTabBar';
import { useSlideAway } from './useSlideAway';

test('what lies over the screens hears how high the bar is, and when it is gone', () => {
  const properties = { state: { index: 0, routes: [] }, tabs: tabs.routes, press: () => {} };
  const state = rootReducer(undefined, { type: 'START' });
  const { element, store } = mountInStore(BottomTabBar, properties, state);
  const { unmount } = render(<SafeArea>{element}</SafeArea>);
  // The layout handler sits on the animated wrapper, one level above the row that carries the test
  // id.
  layOut(screen.getByTestId('tabBarBottom').parentElement as Element, { height: 60 });
  unmount();
  // Exact equality also proves that nothing else was dispatched between the measurement and the
  // unmount.
  expect(store.actions).toEqual([setBottomTabHeight(60), setBottomTabHeight(0)]);
});

test('a bar that has made room for another can’t be pressed', () => {
  const properties = { state: { index: 0, routes: [] }, tabs: tabs.routes, press: () => {} };
  const tabsWhile = (isBudgeting: boolean) => {
    const state = rootReducer(undefined, updateShowFavoritesInBudgetingMode(isBudgeting));
    render(<SafeArea>{mountInStore(BottomTabBar, properties, state).element}</SafeArea>);
    // A query by role passes over what is hidden from accessibility, so the tabs count as gone
    // although they are still rendered.
    const found = screen.queryAllByRole('tab').length;
    // Without this the second call would search a document that still holds the first bar.
    cleanup();
    return found;
  };
  expect(tabsWhile(false)).toBeGreaterThan(0);
  expect(tabsWhile(true)).toBe(0);
});

function Bar({ isAway }: { isAway: boolean }) {
  return <Animated.View testID="bar" style={useSlideAway(isAway, 60)} />;
}

test('a bar that slides away leaves its room to the screen, until it is back', () => {
  const { rerender } = render(<Bar isAway={false} />);
  const place = () => {
    const { marginTop, transform } = screen.getByTestId('bar').style;
    return `${marginTop} ${transform}`;
  };
  expect(place()).toBe('0px translateY(0px)');
  rerender(<Bar isAway />);
  expect(place()).toBe('-60px translateY(60px)');
  rerender(<Bar isAway={false} />);
  expect(place()).toBe('0px translateY(0px)');
});
