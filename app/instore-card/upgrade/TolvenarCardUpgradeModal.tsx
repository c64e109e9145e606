import { moveNow } from '../../base/navigation/moveNow';
import { navigateToShop } from '../../base/navigation/navigationActions';
import { TLCloseButton } from '../../ui/iconButtons/TLCloseButton';
import { atoms, palette } from '../../ui/theme/theme';
import { TolvenarCardUpgradeContainer } from './TolvenarCardUpgradeContainer';

export const TolvenarCardUpgradeModal = () => (
  <TolvenarCardUpgradeContainer>
    <TLCloseButton
      relative
      color={palette.black}
      style={[atoms.asfe, atoms.ma2]}
      onPress={() => moveNow(navigateToShop())}
    />
  </TolvenarCardUpgradeContainer>
);
