import type { Screens } from '../shell/registry/Feature';
import { legalScreens } from './legal/legalScreens';

export const screens: Screens = legalScreens;
