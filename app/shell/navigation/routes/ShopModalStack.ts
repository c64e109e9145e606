import type { StackTable } from '../../../base/navigation/table';
import { noHeader, pushed } from './presentations';

export const ShopModalStack = {
  kind: 'stack',
  hasNoStartPage: true,
  defaults: { ...pushed, ...noHeader, presentation: 'modal' },
  routes: [
    { name: 'storeDetailModal', hasParamInputs: true },
    { name: 'searchGridContainerModal' },
  ],
} as const satisfies StackTable;
