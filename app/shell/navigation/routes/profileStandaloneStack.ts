import type { NavigationHandle, StackOptions, StackTable } from '../../../base/navigation/table';
import { headerConfig } from '../../../ui/header/header';
import { palette } from '../../../ui/theme/theme';
import { backTo, pushed } from './presentations';
import { profileRouteSet } from './profileRouteSet';

const backToShop = (navigation: NavigationHandle): StackOptions => ({
  ...backTo('tabBar.shop')(navigation),
  ...headerConfig(navigation, { navigateOnBack: 'stores' }, undefined, palette.black),
});
const backToProfile = backTo('tabBar.profile');

/** Opened from the shop's header when there is no profile tab. */
export const profileStandaloneStack = {
  kind: 'stack',
  defaults: (navigation) => ({
    ...pushed,
    ...(navigation.state.routeName === 'profile' ? backToShop : backToProfile)(navigation),
  }),
  routes: profileRouteSet(true, true),
} as const satisfies StackTable;
