import { BottomTabView } from '@react-navigation/bottom-tabs';
import { type ComponentType, type ReactNode, useContext } from 'react';
import type { TabEntry, TabOptions, TabTable } from '../../../base/navigation/table';
import { SafeAreaOfTab } from '../../../platform/SafeAreaOfTab';
import { DrawingContext, LevelContext } from './contexts';
import type { Level } from './state';
import { type Descriptor, type Draw, useDescriptors } from './useDescriptors';

/** What the library's view uses of the much larger objects that its own navigators make. */
const Tabs = BottomTabView as unknown as ComponentType<{
  state: { index: number; routes: Descriptor<TabOptions>['route'][]; preloadedRouteKeys: [] };
  descriptors: Record<string, Descriptor<TabOptions>>;
  navigation: { emit(): void };
  tabBar(): ReactNode;
}>;

const withoutHeader = (options: TabOptions): TabOptions => ({ headerShown: false, ...options });

export function TabsLevel(props: { table: TabTable; level: Level; draw: Draw }) {
  const { table, level, draw } = props;
  const { course } = useContext(DrawingContext);
  const drawTab: Draw = (...tab) => <SafeAreaOfTab>{draw(...tab)}</SafeAreaOfTab>;
  const tabs = useDescriptors(table, level, drawTab, withoutHeader);
  const front = level.routes[level.index];
  const entry = table.routes.find(({ name }) => name === front?.routeName);
  const isBarShown = !front || entry?.isTabBarVisible?.(front) !== false;

  const press = (tab: TabEntry) => {
    const route = level.routes.find(({ routeName }) => routeName === tab.name);
    if (!route) return;
    tab.onPress?.(course.handle(route));
    course.openTab(route);
  };

  return (
    <LevelContext value={{ front: front?.id, visible: front ? [front.id] : [] }}>
      <Tabs
        state={{
          index: level.index,
          routes: tabs.map(({ route }) => route),
          preloadedRouteKeys: [],
        }}
        descriptors={Object.fromEntries(tabs.map((tab) => [tab.route.key, tab]))}
        navigation={{ emit() {} }}
        tabBar={() =>
          isBarShown && <table.tabBar state={level} tabs={table.routes} press={press} />
        }
      />
    </LevelContext>
  );
}
