import type * as Phone from './speechRecognition';

export type { Listening, SpeechListener } from './speechRecognition';

/** As far as it is used here: the types of the language don't know it. */
interface Recognition extends EventTarget {
  lang: string;
  interimResults: boolean;
  continuous: boolean;
  start(): void;
  stop(): void;
  abort(): void;
}

interface Results extends Event {
  /** The first one that is new. */
  resultIndex: number;
  results: ArrayLike<ArrayLike<{ transcript: string }> & { isFinal: boolean }>;
}

function findRecognition(): (new () => Recognition) | undefined {
  const browser = window as unknown as Record<string, (new () => Recognition) | undefined>;
  return browser.SpeechRecognition ?? browser.webkitSpeechRecognition;
}

export const isSpeechRecognitionAvailable: typeof Phone.isSpeechRecognitionAvailable = () =>
  !!findRecognition();

/** The browser asks by itself as soon as somebody listens. */
export const askForMicrophone: typeof Phone.askForMicrophone = async () => true;

export const listen: typeof Phone.listen = (language, listener) => {
  const recognition = new (findRecognition()!)();
  recognition.lang = language;
  recognition.interimResults = true;
  recognition.continuous = true;
  const left = new AbortController();
  const on = <T extends Event>(name: string, hear: (event: T) => void) =>
    recognition.addEventListener(name, (event) => hear(event as T), { signal: left.signal });

  on('start', () => listener.onStart());
  on<Results>('result', ({ results, resultIndex }) => {
    const news = Array.from(results).slice(resultIndex);
    const final = news.find(({ isFinal }) => isFinal);
    const text = final?.[0]?.transcript ?? news.map((result) => result[0]?.transcript ?? '').join('');
    if (text) listener.onText(text.trim(), !!final);
  });
  on<Event & { error: string; message: string }>('error', ({ error, message }) =>
    listener.onError(error, message),
  );
  on('end', () => listener.onEnd());
  recognition.start();
  return {
    stop: () => recognition.stop(),
    cancel() {
      left.abort();
      recognition.abort();
      // Whoever allows the microphone only now opens it after all.
      recognition.addEventListener('start', () => recognition.abort());
    },
  };
};
