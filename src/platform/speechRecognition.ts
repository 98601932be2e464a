import { holdSound } from './soundSession';

/** Not at the start of the app: few sessions need it, and it fails where the phone has none. */
const library = () =>
  (require('expo-speech-recognition') as typeof import('expo-speech-recognition'))
    .ExpoSpeechRecognitionModule;

export interface SpeechListener {
  onStart: () => void;
  /** What has been heard, first as a guess that still changes. */
  onText: (text: string, isFinal: boolean) => void;
  /** Neither a text nor an error follows. */
  onEnd: () => void;
  /** A code such as "no-speech", and what the system says about it. */
  onError: (code: string, message: string) => void;
}

export interface Listening {
  /** Closes the microphone; what was said so far may still come as a text. */
  stop: () => void;
  /** Closes the microphone for good: nothing more comes. */
  cancel: () => void;
}

export const isSpeechRecognitionAvailable = (): boolean => library().isRecognitionAvailable();

export async function askForMicrophone(): Promise<boolean> {
  return (await library().requestPermissionsAsync()).granted;
}

/** Opens the microphone. The language is a tag such as "pt-BR". */
export function listen(language: string, listener: SpeechListener): Listening {
  const recognizer = library();
  const letGo = holdSound();
  const subscriptions = [
    recognizer.addListener('start', () => listener.onStart()),
    recognizer.addListener('result', ({ results, isFinal }) => {
      if (results[0]?.transcript) listener.onText(results[0].transcript, isFinal);
    }),
    recognizer.addListener('error', ({ error, message }) => listener.onError(error, message)),
    recognizer.addListener('end', () => {
      leave();
      listener.onEnd();
    }),
  ];
  const leave = () => {
    subscriptions.forEach((subscription) => subscription.remove());
    letGo();
  };
  try {
    recognizer.start({
      lang: language,
      interimResults: true,
      continuous: true,
      requiresOnDeviceRecognition: false,
      // In the mode that it would choose, all that is played later is faint.
      iosCategory: {
        category: 'playAndRecord',
        categoryOptions: ['defaultToSpeaker', 'allowBluetooth'],
        mode: 'default',
      },
    });
  } catch (error) {
    leave();
    throw error;
  }
  return {
    stop: () => recognizer.stop(),
    cancel() {
      leave();
      recognizer.abort();
    },
  };
}
