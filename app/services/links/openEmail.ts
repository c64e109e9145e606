import { openUrl } from '../../platform/links';
import { recordError } from '../reporting/errors';

export const openEmail = (address: string) => {
  openUrl(`mailto:${address}`).catch(recordError);
};
