import { phonePart } from './phonePart';

const items = phonePart('storage').items;

export const getItem = async (key: string): Promise<string | null> => items.get()[key] ?? null;

export async function setItem(key: string, value: string) {
  items.set({ ...items.get(), [key]: value });
}

export async function removeItems(...keys: string[]) {
  const kept = Object.entries(items.get()).filter(([key]) => !keys.includes(key));
  items.set(Object.fromEntries(kept));
}
