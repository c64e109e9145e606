import type { NavigationState } from '../../base/navigation/records';

/** True when nothing but the spinner lies beneath the screen: the back button leaves the app. */
export const exitApp = ({ routes: [first] }: NavigationState, currentRouteName: string | null) =>
  currentRouteName === 'launchRoot' && (first?.key === 'launch' || first?.routeName === 'appLoad');
