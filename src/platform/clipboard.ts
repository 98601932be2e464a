import { setStringAsync } from 'expo-clipboard';

/** Fails when the device doesn't take the text. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('CLIPBOARD_REFUSED');
}
