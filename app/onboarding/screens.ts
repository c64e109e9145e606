import type { Screens } from '../shell/registry/Feature';
import { Onboarding } from './Onboarding';

export const screens: Screens = { onboarding: Onboarding };
