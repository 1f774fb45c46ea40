import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that stay on the device between starts. Nothing secret belongs here: see credentialStore. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
