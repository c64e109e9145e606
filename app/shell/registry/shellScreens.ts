import type { Screens } from '../../base/Feature';
import { AppLoadScreen } from '../launch/AppLoadScreen';
import { SplashScreen } from '../launch/SplashScreen';

export const screens: Screens = { appLoad: AppLoadScreen, splashScreen: SplashScreen };
