/*
 * Ties the route name `onboarding` to its component.
 */
import type { Screens } from '../base/Feature';
import { Onboarding } from './Onboarding';

export const screens: Screens = { onboarding: Onboarding };
