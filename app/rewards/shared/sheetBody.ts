import { device } from '../../platform/device';
import { atomSizes } from '../../ui/theme/theme';
import { LOYALTY_BOTTOMSHEET_MAX_HEIGHT } from '../layout';

/** The same for all sheets of the programme, whatever they hold. */
export const sheetBody = {
  height: LOYALTY_BOTTOMSHEET_MAX_HEIGHT,
  flexShrink: 1,
  paddingLeft: atomSizes.ph3,
  paddingRight: atomSizes.ph3,
  paddingBottom: Math.max(device.insets.bottom, atomSizes.pb3),
};
