import { useCallback, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { SafeArea } from '../platform/SafeArea';
import { TLStatusBar } from '../ui/layout/TLStatusBar';
import { palette } from '../ui/theme/theme';
import { AndroidBackHandler } from './launch/AndroidBackHandler';
import { startServices } from './launch/startServices';
import { watchPhone } from './launch/watchPhone';
import { AppNavigator } from './navigation/AppNavigator';
import { getActiveRouteName } from './navigation/activeRoute';
import type { StateChange } from './navigation/core/createCourse';
import { customStatusBarSceneKeys } from './navigation/header';
import { NavigationService, type Navigator } from './navigation/NavigationService';
import type { AppSettings } from './settings';
import { dispatch } from './store/dispatch';
import { APP_DID_MOUNT } from './store/rootSaga';
import { store } from './store/store';

export function AppRoot({ appSettings }: { appSettings: AppSettings }) {
  useState(() => startServices(appSettings));
  const [statusBarColor, setStatusBarColor] = useState<string>();
  useEffect(watchPhone, []);

  /** The store hears only of records that led to another screen. */
  const onStateChange = useCallback<StateChange>((previous, next, record) => {
    const route = getActiveRouteName(next);
    if (!route || route === getActiveRouteName(previous)) return;
    dispatch(record);
    setStatusBarColor(customStatusBarSceneKeys.includes(route) ? palette.primary : undefined);
  }, []);

  return (
    <Provider store={store}>
      <SafeArea>
        <TLStatusBar customColor={statusBarColor} barStyle="dark-content" />
        <AppNavigator onReady={start} onStateChange={onStateChange} />
        {/* Last, so that it is asked before the navigator's own. */}
        <AndroidBackHandler />
      </SafeArea>
    </Provider>
  );
}

/** The workflows that this sets going move the navigator at once. */
function start(navigator: Navigator) {
  NavigationService.setTopLevelNavigator(navigator);
  dispatch({ type: APP_DID_MOUNT });
}
