import type { Screens } from '../base/Feature';

export const screens: Screens = {};
