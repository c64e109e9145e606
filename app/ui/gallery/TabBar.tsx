import { tabs } from '../../shell/navigation/routes/tabs';
import { BottomTabBar } from '../../shell/tabBar/BottomTabBar';

const routes = tabs.routes.map(({ name }) => ({ key: name, routeName: name }));

interface Props {
  /** The one in front. */
  tab?: string;
  onPress?: (tab: string) => void;
}

/** The bar that the app makes of its tabs for this consumer. */
export const TabBar = ({ tab, onPress }: Props) => (
  <BottomTabBar
    state={{
      index: Math.max(
        routes.findIndex(({ key }) => key === tab),
        0,
      ),
      routes,
    }}
    tabs={tabs.routes}
    press={({ name }) => onPress?.(name)}
  />
);
