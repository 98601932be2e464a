import * as SecureStore from 'expo-secure-store';

/** A text that only this app on this device can read, while the device is unlocked; nobody is asked to prove anything. */
export function secureText(service: string, key: string) {
  const options = {
    keychainService: service,
    keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  };
  return {
    read: (): Promise<string | null> => SecureStore.getItemAsync(key, options),
    write: (text: string): Promise<void> => SecureStore.setItemAsync(key, text, options),
  };
}
