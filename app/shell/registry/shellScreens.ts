import { AppLoadScreen } from '../launch/AppLoadScreen';
import { SplashScreen } from '../launch/SplashScreen';
import type { Screens } from './Feature';

export const screens: Screens = { appLoad: AppLoadScreen, splashScreen: SplashScreen };
