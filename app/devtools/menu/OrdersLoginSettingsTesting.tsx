import { SHOULD_SHOW_SLIDER_WIGGLE } from '../../base/constants/storageKeys';
import { setItem } from '../../platform/storage';
import { recordError } from '../../services/reporting/errors';
import { MenuButton } from './MenuButton';

export const OrdersLoginSettingsTesting = () => (
  <MenuButton onPress={() => setItem(SHOULD_SHOW_SLIDER_WIGGLE, 'true').catch(recordError)}>
    Reset show wiggle
  </MenuButton>
);
