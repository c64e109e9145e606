import { AppLoadScreen } from '../launch/AppLoadScreen';
import { SplashScreen } from '../launch/SplashScreen';
import { launchReducer } from '../launch/store/reducer';
import { preloadRootSaga } from '../launch/workflows/preloadRootSaga';
import { navigationRootSaga } from '../navigation/clearErrors';
import type { Feature } from './Feature';

export const feature: Feature = {
  reducers: { launch: launchReducer },
  workflows: { navigationRootSaga, preloadRootSaga },
  screens: { appLoad: AppLoadScreen, splashScreen: SplashScreen },
};
