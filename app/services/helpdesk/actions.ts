import { GB_COUNTRY_CODE } from '../../base/constants/regions';

export const ZENDESK_SHOW_HELP_CENTER = 'ZENDESK_SHOW_HELP_CENTER';
export const ZENDESK_SHOW_HELP_CENTER_ERROR = 'ZENDESK_SHOW_HELP_CENTER_ERROR';

const open = (groupIds?: readonly string[]) =>
  ({ type: ZENDESK_SHOW_HELP_CENTER, groupIds }) as const;
/** British consumers have articles of their own. */
const openGroup = (countryCode: string | null | undefined, british: string, others: string) =>
  open([countryCode === GB_COUNTRY_CODE ? british : others]);

/** Opens the whole help centre; the other two show the articles for one thing. */
export const showHelpCenter = () => open();
export const showHelpCenterIdCheck = (countryCode?: string | null) =>
  openGroup(countryCode, '360004125132', '203376083');
export const showHelpCenterReturnsAndRefunds = (countryCode?: string | null) =>
  openGroup(countryCode, '360004114152', '203372906');

export const showHelpCenterFailed = (error: unknown) =>
  ({ type: ZENDESK_SHOW_HELP_CENTER_ERROR, error }) as const;
