import { Share } from 'react-native';

/** Opens the system's sheet for sending a text on. It fails where there is none; who closes it has changed their mind. */
export async function shareText(text: string, title: string): Promise<void> {
  await Share.share({ message: text, title }, { dialogTitle: title });
}
