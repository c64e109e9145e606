/*
 * Keeps the app's texts in one record held by the simulated phone, replaced as a whole at each
 * write. Each operation passes `usable` first, so a storage set to fail rejects before anything
 * changes.
 */
import { phonePart } from './phonePart';

const { isFailing, items } = phonePart('storage');

function usable() {
  if (isFailing.get()) throw new Error('The device storage fails.');
  return items;
}

export const getItem = async (key: string): Promise<string | null> => usable().get()[key] ?? null;

export async function setItem(key: string, value: string) {
  usable().set({ ...items.get(), [key]: value });
}

export async function clearItems() {
  usable().set({});
}

export async function removeItems(...keys: string[]) {
  const kept = Object.entries(usable().get()).filter(([key]) => !keys.includes(key));
  items.set(Object.fromEntries(kept));
}
