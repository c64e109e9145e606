import { isIOS } from '../../base/platformHelpers';
import { openUrl } from '../../platform/links';
import { recordError } from '../reporting/errors';

export const openPhoneNumber = (number: string) => {
  openUrl(`${isIOS ? 'tel://' : 'tel:'}${number}`).catch(recordError);
};
