import AsyncStorage from '@react-native-async-storage/async-storage';

// Texts that the phone keeps for the app between starts.

export const getItem = (key: string): Promise<string | null> => AsyncStorage.getItem(key);
export const setItem = (key: string, value: string): Promise<void> =>
  AsyncStorage.setItem(key, value);
export const clearItems = (): Promise<void> => AsyncStorage.clear();
export const removeItems = (...keys: string[]): Promise<void> => AsyncStorage.multiRemove(keys);
