import { type TextOptions, t } from '../../i18n/translator';
import type { GhostCardCopyGroup } from '../GhostCardCopyGroup';

export const getCopyForGroup = (
  key: string,
  group: GhostCardCopyGroup,
  options?: TextOptions,
  translate = t,
) => translate(`${key}.group${group}`, options);

/** Few merchants have texts of their own: give a `defaultValue`. */
export const getCopyForMerchant = (
  key: string,
  merchant: { name: string },
  options: TextOptions,
  translate = t,
) => translate(`${key}.${merchant.name.toLowerCase()}`, options);
