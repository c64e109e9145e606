import { isLargePhone } from '../../base/platformHelpers';
import { device } from '../../platform/device';
import { atoms } from '../../ui/theme/theme';

const { f0, f1, f2, f3 } = atoms;
/** Where the French titles would push the rest off the page. */
const isLowPhone = device.height < 600;

/** The phone's class decides how large the titles of onboarding are. */
export const titleSizes = isLargePhone
  ? { slogan: f0, page: f1, label: f2 }
  : isLowPhone
    ? { slogan: f2, page: f3, label: f3 }
    : { slogan: f1, page: f2, label: f2 };
