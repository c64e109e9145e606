/*
 * Exhibits the whole tab bar on a page of its own, with the tab in front chosen from the shell's
 * own routes.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { tabs } from '../../shell/navigation/routes/tabs';
import { show } from '../gallery/exhibit';
import { calls, oneOf } from '../gallery/fields';
import { TabBar } from '../gallery/TabBar';
import { atoms } from '../theme/theme';

/**
 * The flexible box fills the page and pushes the bar to its lower edge.
 */
const AtTheBottom = (bar: ComponentProps<typeof TabBar>) => (
  <View style={[atoms.flx_i, atoms.jcfe]}>
    <TabBar {...bar} />
  </View>
);

export const exhibit = show(
  AtTheBottom,
  { tab: oneOf(tabs.routes.map(({ name }) => name as string)), onPress: calls((tab) => ({ tab })) },
  { place: 'page' },
);
