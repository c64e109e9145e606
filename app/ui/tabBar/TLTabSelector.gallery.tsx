/*
 * Exhibits `TLTabSelector` inside a real `TabView`, which supplies the moving `position` and
 * `jumpTo` that the row needs. The index lives outside, among the exhibit's properties, and
 * `onIndexChange` reports a new one as text.
 */
import type { ComponentProps } from 'react';
import { show } from '../gallery/exhibit';
import { atomNames, calls, oneOf } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { atoms } from '../theme/theme';
import { TabView } from './TabView';
import { TLTabSelector } from './TLTabSelector';

const routes = ['Products', 'Stores', 'Offers'].map((title) => ({ key: title, title }));

interface Properties extends Pick<ComponentProps<typeof TLTabSelector>, 'tabs' | 'textStyle'> {
  index: number;
  onIndexChange: (index: number) => void;
}

/**
 * One list serves as the view's routes and as the row's tabs, so the pill's width and the tabs
 * agree.
 */
const Tabs = ({ tabs, textStyle, index, onIndexChange }: Properties) => (
  <TabView
    navigationState={{ index, routes: tabs }}
    onIndexChange={onIndexChange}
    renderTabBar={(properties) => (
      <TLTabSelector {...properties} tabs={tabs} textStyle={textStyle} />
    )}
    renderScene={({ route }) => <TLText style={[atoms.f4, atoms.pa4]}>{route.title}</TLText>}
  />
);

/**
 * The choice of one tab shows the case in which the row is left out.
 */
export const exhibit = show(Tabs, {
  tabs: oneOf({ two: routes.slice(0, 2), three: routes, one: routes.slice(0, 1) }),
  index: oneOf([0, 1, 2]),
  onIndexChange: calls((index) => ({ index: String(index) })),
  textStyle: atomNames('f6'),
});
