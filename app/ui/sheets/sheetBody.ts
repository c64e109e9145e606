import { device } from '../../platform/device';
import { atomSizes, atoms } from '../theme/theme';

/** The content of a sheet, clear of the phone's lower edge. */
export const sheetBody = [atoms.ph3, { paddingBottom: atomSizes.pb3 + device.insets.bottom }];
