import type { ScreenProps } from '../../base/navigation/table';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { atoms } from '../../ui/theme/theme';

/** The frame round the search's results and a single store. */
export const ShopModalStack = ({ children }: ScreenProps) => (
  <SafeAreaView edges={['top', 'bottom']} style={[atoms.flx_i, atoms.bg_white]}>
    {children}
  </SafeAreaView>
);
