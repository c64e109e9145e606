import { getItem, setItem } from '../platform/storage';
import { recordError } from '../services/reporting/errors';

// What was offered on this phone, by storage key, whoever was signed in.

export async function isAnySet(...keys: string[]): Promise<boolean> {
  const values = await Promise.all(keys.map(getItem));
  return values.some(Boolean);
}

/** Nothing waits for it. */
export function remember(...keys: string[]) {
  for (const key of keys) setItem(key, 'true').catch(recordError);
}
