import { device } from '../../platform/device';
import { APPLE_UNLOCKING_TECH } from '../../shell/constants/enumerations';

/** What Apple calls the way in which this iPhone knows its owner, the same in every language. */
export const appleUnlocking = device.hasNotch
  ? APPLE_UNLOCKING_TECH.FACE_ID
  : APPLE_UNLOCKING_TECH.TOUCH_ID;
