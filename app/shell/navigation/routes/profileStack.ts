import type { StackTable } from '../table';
import { backTo, pushed } from './presentations';
import { profileRouteSet } from './profileRouteSet';

export const profileStack: StackTable = {
  kind: 'stack',
  defaults: (navigation) => ({ ...pushed, ...backTo('tabBar.profile')(navigation) }),
  routes: profileRouteSet(),
};
