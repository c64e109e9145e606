import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { Action } from 'redux';
import type { Screens } from '../app/base/Feature';
import { getRoute } from '../app/base/navigation/activeRoute';
import { NavigationService } from '../app/base/navigation/NavigationService';
import type { NavigationRoute } from '../app/base/navigation/records';
import { setFlags } from '../app/services/flags/store/actions';
import { createNavigator } from '../app/shell/navigation/core/createNavigator';
import { rootStack } from '../app/shell/navigation/routes/rootStack';
import { startStore } from './startStore';

/** The app with its real store and navigation, but only these screens and workflows. */
export function drawApp(screens: Screens, workflows: (() => Generator)[] = []) {
  const { Navigation, navigator } = createNavigator(rootStack, screens);
  NavigationService.setTopLevelNavigator(navigator);
  const store = startStore(workflows);
  render(
    <Provider store={store}>
      <Navigation />
    </Provider>,
  );
  const dispatch = (action: Action<string> & Record<string, unknown>) =>
    act(() => void store.dispatch(action));
  return {
    ...store,
    dispatch,
    /** Flags that are on, with what else they carry. */
    turnOn: (flags: Record<string, object>) =>
      dispatch(
        setFlags(
          Object.fromEntries(
            Object.entries(flags).map(([key, more]) => [key, { enabled: true, ...more }]),
          ),
        ),
      ),
    /** The screen in front. */
    route: () => getRoute(NavigationService.state()) as NavigationRoute,
  };
}
