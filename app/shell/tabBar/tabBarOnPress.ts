import { RESET_TAB, SWITCH_TAB, toRouteNamed } from '../../base/navigation/navigationActions';
import type { NavigationHandle } from '../../base/navigation/table';
import { dispatch } from '../../base/workflows/dispatch';
import { postBottomTabPressedEvent } from '../../services/analytics/events';

/** What a press on a tab does before the tab opens. `tabName` is its home: a second press returns there. */
export const tabBarOnPress =
  (tabName: string, eventLabel: string) => (navigation: NavigationHandle) => {
    dispatch(postBottomTabPressedEvent(eventLabel));
    if (navigation.isFocused()) {
      dispatch({ type: RESET_TAB, tabName });
      navigation.dispatch(toRouteNamed(tabName));
    } else {
      dispatch({ type: SWITCH_TAB, tabName });
    }
  };
