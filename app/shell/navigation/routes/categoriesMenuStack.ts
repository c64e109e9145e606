import { palette } from '../../../ui/theme/theme';
import type { StackTable } from '../table';
import { bottomTransition } from '../transitions';
import { noHeader } from './presentations';

export const categoriesMenuStack: StackTable = {
  kind: 'stack',
  defaults: {
    ...bottomTransition,
    ...noHeader,
    cardStyle: { backgroundColor: palette.primary },
  },
  routes: [{ name: 'categoriesMenuRoot', hasParamInputs: true }],
};
