import { getItem, setItem } from '../platform/storage';
import { recordError } from './reporting/errors';

/** When the storage fails, a key counts as not set. */
export const recall = (key: string) => getItem(key).catch(() => null);

/** Nobody waits for it. */
export const remember = (key: string, value: string) => void setItem(key, value).catch(recordError);
