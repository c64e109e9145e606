import type { TabName } from './BottomNavTabNames';
import { NavigationService } from './NavigationService';

/** The tab in front, also beneath what opens over the tabs. `tabInFront` is for what the consumer sees. */
export function frontTab(): TabName | undefined {
  const tabs = NavigationService.state().routes.find(({ routeName }) => routeName === 'tabRoot');
  return tabs?.routes?.[tabs.index ?? 0]?.routeName as TabName | undefined;
}
