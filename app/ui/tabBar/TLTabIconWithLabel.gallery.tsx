import { View } from 'react-native';
import { tabs } from '../../shell/navigation/routes/tabs';
import { BottomTabBar } from '../../shell/tabBar/BottomTabBar';
import { show } from '../gallery/exhibit';
import { calls, oneOf } from '../gallery/fields';
import { atoms } from '../theme/theme';

const routes = tabs.routes.map(({ name }) => ({ key: name, routeName: name }));
const names: string[] = tabs.routes.map(({ name }) => name);

interface Properties {
  tab: string;
  onPress: (tab: string) => void;
}

/** In the bar that the app makes of them for this consumer. */
const TabBar = ({ tab, onPress }: Properties) => (
  <View style={[atoms.flx_i, atoms.jcfe]}>
    <BottomTabBar
      state={{ index: names.indexOf(tab), routes }}
      tabs={tabs.routes}
      press={({ name }) => onPress(name)}
    />
  </View>
);

export const exhibit = show(
  TabBar,
  { tab: oneOf(names), onPress: calls((tab) => ({ tab })) },
  { place: 'page' },
);
