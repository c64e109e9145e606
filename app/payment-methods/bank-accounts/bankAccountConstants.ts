import type { CountryCode } from '../../base/settings';

/** The countries whose currencies a linked account pays in. */
export const ACH_SUPPORTED_CURRENCIES: readonly CountryCode[] = ['US'];

export const BANK_LOGO_SIZE = 48;

export const base64ToImg = (data: string, type = 'png') => `data:image/${type};base64,${data}`;

interface Mapping {
  name: string;
  /** The property that carries the event's metadata. */
  metadataAs?: string;
}

/** By the event of the bank-linking window. Reports know "0Auth" with the digit. */
export const PLAID_EVENT_MAPPINGS: Readonly<Record<string, Mapping>> = {
  OPEN: { name: 'Viewed Plaid Link' },
  EXIT: { name: 'Selected Close In Plaid Link Flow' },
  SELECT_INSTITUTION: { name: 'Selected Institution In Plaid Link Flow' },
  SUBMIT_CREDENTIALS: { name: 'Entered Credentials In Plaid Link Flow' },
  SUBMIT_MFA: { name: 'Submitted MFA In Plaid Link Flow' },
  HANDOFF: { name: 'Selected Continue In Plaid Success' },
  ERROR: { name: 'Viewed Link Bank Account Error Page', metadataAs: 'error' },
  OPEN_OAUTH: { name: 'User opens 0Auth flow' },
  CLOSE_OAUTH: { name: 'User closes 0Auth flow' },
  FAIL_OAUTH: { name: 'User fails 0Auth flow' },
};
