import type { StackTable } from '../../../base/navigation/table';
import { palette } from '../../../ui/theme/theme';
import { bottomTransition } from '../transitions';
import { noHeader } from './presentations';

export const categoriesMenuStack = {
  kind: 'stack',
  defaults: {
    ...bottomTransition,
    ...noHeader,
    cardStyle: { backgroundColor: palette.primary },
  },
  routes: [{ name: 'categoriesMenuRoot', hasParamInputs: true }],
} as const satisfies StackTable;
