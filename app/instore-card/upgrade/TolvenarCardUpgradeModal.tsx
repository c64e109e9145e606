import { moveNow } from '../../base/navigation/moveNow';
import { navigateToShop } from '../../base/navigation/navigationActions';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { atoms, palette } from '../../ui/theme/theme';
import { TolvenarCardUpgradeContainer } from './TolvenarCardUpgradeContainer';

export const TolvenarCardUpgradeModal = () => (
  <SafeAreaView edges={['top']} style={[atoms.flx_i, atoms.bg_white]}>
    <TLCloseButton
      relative
      color={palette.black}
      style={[atoms.asfe, atoms.ma2]}
      onPress={() => moveNow(navigateToShop())}
    />
    <TolvenarCardUpgradeContainer />
  </SafeAreaView>
);
