import { type ReactNode, useState } from 'react';
import { type Animated, View } from 'react-native';
import { useAnimatedTo } from '../animation/useAnimatedTo';
import { atoms } from '../theme/theme';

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
}

/** Several views in one place. Each is made when it is first shown, and stays as it was left. */
export function TabView({ navigationState, onIndexChange, renderTabBar, renderScene }: Props) {
  const { index, routes } = navigationState;
  const position = useAnimatedTo(index, 250);
  const [visited, setVisited] = useState<readonly string[]>([]);
  const front = routes[index]?.key;
  if (front !== undefined && !visited.includes(front)) setVisited([...visited, front]);

  const jumpTo = (key: string) => onIndexChange(routes.findIndex((route) => route.key === key));

  return (
    <View style={atoms.flx_i}>
      {renderTabBar({ navigationState, position, jumpTo })}
      {routes.map(
        (route) =>
          visited.includes(route.key) && (
            <View key={route.key} style={[atoms.flx_i, route.key !== front && { display: 'none' }]}>
              {renderScene({ route })}
            </View>
          ),
      )}
    </View>
  );
}
