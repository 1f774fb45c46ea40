import * as SecureStore from 'expo-secure-store';

// A restored backup must not sign somebody in on another phone.
const onThisPhoneOnly = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** Secrets, enciphered by the phone. A key may hold letters, digits, '.', '-' and '_'. */
export const credentialStore = {
  read: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  write: (key: string, secret: string): Promise<void> =>
    SecureStore.setItemAsync(key, secret, onThisPhoneOnly),
  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};
