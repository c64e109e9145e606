import { toRouteNamed } from '../../base/navigation/navigationActions';
import type { NavigationHandle } from '../../base/navigation/table';
import { tabBarOnPress } from './tabBarOnPress';

const tellPress = tabBarOnPress('tolvenarCard', 'Card');

/** The card's home depends on its state, so a second press returns to the start of whichever stack is open. */
export function pressCardTab(navigation: NavigationHandle) {
  const { index = 0, routes } = navigation.state;
  const start = routes?.[index]?.routes?.[0];
  tellPress(navigation);
  if (start && navigation.isFocused()) navigation.dispatch(toRouteNamed(start.routeName));
}
