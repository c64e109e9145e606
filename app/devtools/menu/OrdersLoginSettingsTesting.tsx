import { SHOULD_SHOW_SLIDER_WIGGLE } from '../../base/constants/storageKeys';
import { remember } from '../../services/deviceMemory';
import { MenuButton } from './MenuButton';

export const OrdersLoginSettingsTesting = () => (
  <MenuButton onPress={() => remember(SHOULD_SHOW_SLIDER_WIGGLE, 'true')}>
    Reset show wiggle
  </MenuButton>
);
