import { useEffect, useState } from 'react';

import type { LanguageCode } from '@/constants/languages';
import { useAudioFocus } from '@/hooks/ui/audioFocus';
import { useHapticFeedback } from '@/hooks/ui/useHapticFeedback';
import { useSteady } from '@/hooks/ui/useSteady';
import { resolveDeviceLanguage } from '@/i18n';
import { subscribeAppState } from '@/services/shared/appState';

import { createSpeechInput, type SpeechInput } from './speechInput';

/** Lets the user speak instead of typing. Whoever leaves the screen is no longer heard. */
export function useSpeechRecognition(
  onText: (text: string) => void,
  isScreenFocused: boolean,
  /** Instead of the app's language. */
  language?: LanguageCode,
): SpeechInput {
  const { errorFeedback, lightTap, selectionFeedback, successFeedback } = useHapticFeedback();
  const { requestFocus: silenceOthers } = useAudioFocus('microphone');
  const speaker = useSteady({
    onText,
    silenceOthers,
    language: () => language ?? resolveDeviceLanguage(),
    errorFeedback,
    lightTap,
    selectionFeedback,
    successFeedback,
  });
  const [input] = useState(() => createSpeechInput(speaker));

  useEffect(() => {
    if (!isScreenFocused) return;
    // Not when it is merely inactive: an iPhone's is that while the system asks for the microphone.
    const subscription = subscribeAppState((state) => state === 'background' && input.hide());
    return () => {
      subscription.remove();
      input.cancel();
    };
  }, [input, isScreenFocused]);

  return input;
}
