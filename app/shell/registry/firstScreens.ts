import type { Screens } from '../../base/Feature';
import { screens as login } from '../../login/screens';
import { screens as onboarding } from '../../onboarding/screens';
import { screens as shell } from './shellScreens';

/** What the app may begin with. Apart from the features, so that the store is made without them. */
export const firstScreens: Screens = { ...login, ...onboarding, ...shell };
