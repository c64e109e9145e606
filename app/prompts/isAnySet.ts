import { getItem } from '../platform/storage';

/** Whether any of this was offered on this phone, whoever was signed in. */
export async function isAnySet(...keys: string[]): Promise<boolean> {
  const values = await Promise.all(keys.map(getItem));
  return values.some(Boolean);
}
