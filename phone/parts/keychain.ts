import type { KeychainEntry } from '../../app/platform/keychain';
import { cell } from '../cell';

/** The app's secrets by server name. The panel shows the names alone. */
export const entries = cell<Readonly<Record<string, KeychainEntry>>>({}, 'keychain.entries');
/** Every call fails, as on a phone that was not unlocked since it started. */
export const isLocked = cell(false, 'keychain.isLocked');
