import { openUrl } from '../../platform/links';
import { recordError } from '../../services/reporting/errors';
import { isIOS } from '../platformHelpers';

export const openPhoneNumber = (number: string) => {
  openUrl(`${isIOS ? 'tel://' : 'tel:'}${number}`).catch(recordError);
};
