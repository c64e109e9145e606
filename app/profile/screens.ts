import type { Screens } from '../shell/registry/Feature';

export const screens: Screens = {};
