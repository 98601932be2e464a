import { useEffect, useState, useSyncExternalStore } from 'react';

import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { subscribeAppState } from '@/services/shared/appState';

import { createSpeechInput } from './speechInput';

/** Lets the user speak instead of typing. Whoever leaves the screen is no longer heard. */
export function useSpeechRecognition(onText: (text: string) => void, isScreenFocused: boolean) {
  const haptics = useHapticFeedback();
  const [input] = useState(createSpeechInput);
  const view = useSyncExternalStore(input.subscribe, input.view);

  useEffect(() => {
    if (!isScreenFocused) return;
    // Not when it is merely inactive: it is that while the system asks for the microphone.
    const subscription = subscribeAppState((state) => state === 'background' && input.cancel());
    return () => {
      subscription.remove();
      input.cancel();
    };
  }, [input, isScreenFocused]);

  return {
    ...view,
    startRecognition: () => void input.start({ onText, haptics }),
    /** What was said so far still becomes text. */
    stopRecognition: () => input.stop(haptics),
    /** For a message that is sent, or a composer that is emptied: nothing more comes. */
    cancelRecognition: input.cancel,
  };
}
