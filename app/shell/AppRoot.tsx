import { QueryClientProvider } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { getActiveRouteName } from '../base/navigation/activeRoute';
import { NavigationService, type Navigator } from '../base/navigation/NavigationService';
import type { AppSettings } from '../base/settings';
import { dispatch } from '../base/workflows/dispatch';
import { EnvironmentRibbon } from '../devtools/EnvironmentRibbon';
import { OrvanelDebugUI } from '../devtools/OrvanelDebugUI';
import { SafeArea } from '../platform/SafeArea';
import { apiCache } from '../services/typed/apiCache';
import { customStatusBarSceneKeys } from '../ui/header/header';
import { TLStatusBar } from '../ui/layout/TLStatusBar';
import { palette } from '../ui/theme/theme';
import { TLToast } from '../ui/toast/TLToast';
import { AndroidBackHandler } from './launch/AndroidBackHandler';
import { startServices } from './launch/startServices';
import { watchPhone } from './launch/watchPhone';
import { AppNavigator } from './navigation/AppNavigator';
import type { StateChange } from './navigation/core/createCourse';
import { loadRest } from './registry/loadRest';
import { APP_DID_MOUNT } from './store/rootSaga';
import { store } from './store/store';

export function AppRoot({ appSettings }: { appSettings: AppSettings }) {
  useState(() => startServices(appSettings)); // before anything below is drawn
  useEffect(watchPhone, []);
  const [statusBarColor, setStatusBarColor] = useState<string>();

  const onStateChange = useCallback<StateChange>((previous, next, record) => {
    const route = getActiveRouteName(next);
    if (!route || route === getActiveRouteName(previous)) return;
    dispatch(record);
    loadRestSoon();
    setStatusBarColor(customStatusBarSceneKeys.includes(route) ? palette.primary : undefined);
  }, []);

  return (
    <Provider store={store}>
      <QueryClientProvider client={apiCache}>
        <SafeArea>
          <EnvironmentRibbon />
          <OrvanelDebugUI />
          <TLStatusBar customColor={statusBarColor} barStyle="dark-content" />
          <TLToast />
          <AppNavigator onReady={begin} onStateChange={onStateChange} />
          {/* Below the navigator, so that it hears of a press before the navigator does. */}
          <AndroidBackHandler />
        </SafeArea>
      </QueryClientProvider>
    </Provider>
  );
}

/** Long enough for the first screen to be drawn. Whoever needs the rest asks again, and tells when it fails. */
const loadRestSoon = () => setTimeout(() => loadRest().catch(() => {}), 500);

/** The workflows that this sets going move the navigator at once. */
function begin(navigator: Navigator) {
  NavigationService.setTopLevelNavigator(navigator);
  dispatch({ type: APP_DID_MOUNT });
}
