import type { StackTable } from '../../../base/navigation/table';
import { noHeader, pushed } from './presentations';

/** The shop's home and its search, under the shop's own header. */
export const StoresNavigator = {
  kind: 'stack',
  defaults: { ...pushed, ...noHeader },
  routes: [{ name: 'storeDirectory', hasParamInputs: true }, { name: 'searchContainer' }],
} as const satisfies StackTable;
