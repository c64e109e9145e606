import type { StackTable } from '../../../base/navigation/table';
import { backTo, pushed } from './presentations';
import { profileRouteSet } from './profileRouteSet';

export const profileStack = {
  kind: 'stack',
  defaults: (navigation) => ({ ...pushed, ...backTo('tabBar.profile')(navigation) }),
  routes: profileRouteSet(),
} as const satisfies StackTable;
