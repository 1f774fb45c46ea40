import * as SecureStore from 'expo-secure-store';

// A restored backup must not sign somebody in on another phone. A message may run the app behind the
// lock, though.
const onThisPhoneOnly = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Secrets, enciphered by the phone; a read that fails says nothing of them. A key may hold letters, digits, '.', '-' and '_'. */
export const credentialStore = {
  read: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  write: (key: string, secret: string): Promise<void> =>
    SecureStore.setItemAsync(key, secret, onThisPhoneOnly),
  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};
