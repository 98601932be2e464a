import { useState } from 'react';

import { useCanSpeak } from '@/hooks/voices/useAudible';
import { useTranslation } from '@/i18n';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';
import type { Speaker } from '@/rules/characters/speaker';
import { normalizeOpeningAudioStyleId } from '@/rules/characters/openingAudio';
import { chooseEngine, engineOf, type VoiceChoice } from '@/rules/voices/voiceChoice';

import { SpeakerPicker } from './SpeakerPicker';
import { SpeakerSelectionSection } from './SpeakerSelectionSection';
import { VoiceEngineSection } from './VoiceEngineSection';

export type VoiceSettings = Pick<
  SessionSettings,
  'conversationMode' | 'voiceEngine' | 'speakerId' | 'speakerStyleId' | 'gender'
>;

interface QuickStepVoiceProps {
  settings: VoiceSettings;
  onChange: (changes: Partial<VoiceChoice>) => void;
  /** Of the settings' engine: see `useCharacterSpeakers`. */
  speakers: readonly Speaker[];
  variant?: 'default' | 'nuvel';
  disabled?: boolean;
}

/** How a character sounds: the engine, a speaker, and the speaker's style. */
export function QuickStepVoice({
  settings,
  onChange,
  speakers,
  variant,
  disabled = false,
}: QuickStepVoiceProps) {
  const { i18n } = useTranslation();
  // Nobody chooses between prices of what can't be heard.
  const isSilent = useCanSpeak(i18n.language) === false;
  const [showsAll, setShowsAll] = useState(false);
  const selection = {
    speakers,
    selectedSpeakerId: settings.speakerId,
    currentSpeakerStyleId: normalizeOpeningAudioStyleId(settings.speakerStyleId) ?? 0,
    onChange,
  };
  return (
    <>
      {isSilent ? null : (
        <VoiceEngineSection
          selectedEngine={engineOf(settings)}
          onEngineSelect={(engine) => onChange(chooseEngine(engine, settings))}
          disabled={disabled || settings.conversationMode === 'japanese-learning'}
        />
      )}
      <SpeakerSelectionSection
        {...selection}
        gender={settings.gender}
        onOpen={() => setShowsAll(true)}
        variant={variant}
        disabled={disabled}
      />
      <SpeakerPicker {...selection} isVisible={showsAll} onClose={() => setShowsAll(false)} />
    </>
  );
}
