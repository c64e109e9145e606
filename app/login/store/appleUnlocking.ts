import { APPLE_UNLOCKING_TECH } from '../../base/constants/enumerations';
import { device } from '../../platform/device';

/** What Apple calls the way in which this iPhone knows its owner, the same in every language. */
export const appleUnlocking = device.hasNotch
  ? APPLE_UNLOCKING_TECH.FACE_ID
  : APPLE_UNLOCKING_TECH.TOUCH_ID;
