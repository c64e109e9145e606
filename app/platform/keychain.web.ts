/*
 * Keeps all entries in one object of the simulated phone and replaces it at each change. Every
 * method reads through `unlocked`, so while the keychain is locked each of them rejects.
 */
import type { Keychain } from './keychain';
import { phonePart } from './phonePart';

const { entries, isLocked } = phonePart('keychain');

export const keychain: Keychain = {
  async set(server, username, password) {
    entries.set({ ...unlocked(), [server]: { username, password } });
  },
  async get(server) {
    return unlocked()[server] ?? false;
  },
  async reset(server) {
    const { [server]: _, ...others } = unlocked();
    entries.set(others);
  },
};

function unlocked() {
  if (isLocked.get()) throw new Error('The keychain is locked.');
  return entries.get();
}
