import { defaultFlags } from '../app/services/flags/store/defaults';

/** The flags that the app asks for: those with a default, and three without. */
export const flagNames: readonly string[] = [
  ...Object.keys(defaultFlags),
  'in-store-enabled',
  'refund-notify-pause-enabled',
  'show-me-secrets',
].sort();
