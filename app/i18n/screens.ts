import type { Screens } from '../base/Feature';
import { legalScreens } from './legal/legalScreens';

export const screens: Screens = legalScreens;
