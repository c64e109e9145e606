import type { ScreenProps } from '../../base/navigation/table';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { atoms } from '../../ui/theme/theme';
import { TestingMenu } from '../TestingMenu';

export const SecretMenuScreen = ({ navigation }: ScreenProps) => (
  <TLLoadingContainer scroll style={[atoms.bg_white, atoms.pv0]}>
    <TestingMenu navigation={navigation} />
  </TLLoadingContainer>
);
