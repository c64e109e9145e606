import type { StackTable } from '../../../base/navigation/table';
import { noHeader, pushed } from './presentations';

/** The shop's home and its search, under the shop's own header. */
export const StoresNavigator = {
  kind: 'stack',
  // The search field is the header's: a change of page must not take its focus.
  defaults: { ...pushed, ...noHeader, keyboardHandlingEnabled: false },
  routes: [{ name: 'storeDirectory', hasParamInputs: true }, { name: 'searchContainer' }],
} as const satisfies StackTable;
