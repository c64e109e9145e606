import type { TabName } from './BottomNavTabNames';
import { frontTab } from './frontTab';
import { NavigationService } from './NavigationService';

/** The tab that the consumer sees. `frontTab` also names one that lies beneath something else. */
export function tabInFront(): TabName | undefined {
  // The privacy cover doesn't count.
  const uppermost = NavigationService.state().routes.findLast(
    ({ routeName }) => routeName !== 'splashScreen',
  );
  return uppermost?.routeName === 'tabRoot' ? frontTab() : undefined;
}
