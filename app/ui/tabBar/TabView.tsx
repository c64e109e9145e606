import { type ReactNode, useState } from 'react';
import { Animated, View } from 'react-native';
import { useAnimatedTo } from '../animation/useAnimatedTo';
import { atoms } from '../theme/theme';
import { useTabSwipe } from './useTabSwipe';

export interface TabRoute {
  key: string;
  title?: string;
}

/** What a tab view tells its row of tabs. */
export interface TabBarProps {
  navigationState: { index: number; routes: readonly TabRoute[] };
  /** The index, also between two tabs. */
  position: Animated.Value;
  jumpTo: (key: string) => void;
}

interface Props {
  navigationState: TabBarProps['navigationState'];
  /** The screen keeps the index. */
  onIndexChange: (index: number) => void;
  renderTabBar: (properties: TabBarProps) => ReactNode;
  renderScene: (scene: { route: TabRoute }) => ReactNode;
  /** The views lie side by side and follow a finger. */
  swipeEnabled?: boolean;
}

/** Several views in one place. Each is made when it is first shown, and stays as it was left. */
export function TabView({
  navigationState,
  onIndexChange,
  renderTabBar,
  renderScene,
  swipeEnabled = false,
}: Props) {
  const { index, routes } = navigationState;
  const position = useAnimatedTo(index, 250);
  const swipe = useTabSwipe({
    swipeEnabled,
    position,
    index,
    last: routes.length - 1,
    onIndexChange,
  });
  const inSight = routes.filter((_, place) => place === index || swipe.isInSight(place));
  const [visited, setVisited] = useState<readonly string[]>([]);
  const fresh = inSight.find(({ key }) => !visited.includes(key));
  if (fresh) setVisited([...visited, fresh.key]);

  const jumpTo = (key: string) => onIndexChange(routes.findIndex((route) => route.key === key));

  return (
    <View style={atoms.flx_i}>
      {renderTabBar({ navigationState, position, jumpTo })}
      <View style={[atoms.flx_i, swipeEnabled && atoms.of_hidden]} {...swipe.handlers}>
        {routes.map(
          (route, place) =>
            visited.includes(route.key) && (
              <Animated.View
                key={route.key}
                style={[
                  atoms.flx_i,
                  swipe.styleOf(place),
                  !inSight.includes(route) && { display: 'none' },
                ]}
              >
                {renderScene({ route })}
              </Animated.View>
            ),
        )}
      </View>
    </View>
  );
}
